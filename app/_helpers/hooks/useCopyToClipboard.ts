import { useCallback } from 'react';

/** Copies through a text area, since the clipboard interface is missing on plain-http pages. */
export function useCopyToClipboard({ string }: { string: string }) {
  const copy = useCallback(() => {
    const area = document.createElement('textarea');
    area.value = string;
    document.body.append(area);
    area.focus();
    area.select();
    try {
      document.execCommand('copy');
    } catch {
      // The browser refuses where the member hasn't acted on the page.
    }
    area.remove();
  }, [string]);
  return { copy };
}

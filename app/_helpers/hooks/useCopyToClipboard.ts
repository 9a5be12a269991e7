import { useCallback } from 'react';

/** Copies through a text area, since the clipboard interface is missing on plain-http pages. */
export function useCopyToClipboard({ string }: { string: string }) {
  const copy = useCallback(() => {
    const origin = document.activeElement;
    const area = document.createElement('textarea');
    area.value = string;
    // A dialog takes the focus back from anything outside it, and then nothing would be copied.
    (origin?.parentElement ?? document.body).append(area);
    area.focus();
    area.select();
    try {
      document.execCommand('copy');
    } catch {
      // The browser refuses where the member hasn't acted on the page.
    }
    area.remove();
    if (origin instanceof HTMLElement) origin.focus();
  }, [string]);
  return { copy };
}

/*
 * Keeps a map from selector to visibility, and the HTML of the right logo. A headerUpdate message
 * from a frame changes the map at once and the logo after the sanitizer has loaded.
 */
import { retryUntilSuccess } from 'app/_helpers/retry';
import { useZFrame, ZFrameAction } from 'app/plugins/zFrame';
import { useCallback, useState } from 'react';

interface HeaderUpdate {
  hide?: { selector: string }[];
  show?: { selector: string; html?: string }[];
}

const AT_START: Record<string, boolean> = {
  '#searchIcon': true,
  '#headerNewPost': true,
  '#invitePplButton': true,
  '#rightLogo': false,
};

/** Lets embedded pages change which parts of the header are visible. */
export function useHeaderVisibility() {
  const [isShown, setShown] = useState(AT_START);
  // Receives nothing but the sanitizer's output, because HeaderNav inserts it as raw HTML.
  const [rightLogo, setRightLogo] = useState('');
  const update = useCallback(({ e }: { e: MessageEvent<HeaderUpdate> }) => {
    const { hide = [], show = [] } = e.data;
    // Later entries win in Object.fromEntries, so a selector in both lists ends up visible.
    const changes = [
      ...hide.map((entry) => ({ ...entry, to: false })),
      ...show.map((entry) => ({ ...entry, to: true })),
    ];
    setShown((known) => ({
      ...known,
      ...Object.fromEntries(changes.map(({ selector, to }) => [selector, to])),
    }));
    // Takes the last entry with non-empty HTML. Without one the earlier logo stays, so it can be
    // hidden and shown again without being sent anew.
    const logo = show.findLast(({ selector, html }) => selector === '#rightLogo' && html)?.html;
    if (!logo) return;
    // Loaded on demand, since the sanitizer is large and few members see such a logo.
    void retryUntilSuccess(() => import('app/_components/HTMLContent/sanitizeHTML')).then(
      ({ sanitizeHTML }) => setRightLogo(sanitizeHTML(logo)),
    );
  }, []);
  useZFrame(ZFrameAction.headerUpdate, update);
  return { isShown, rightLogo };
}

import { keepTrying } from 'app/_helpers/nextTry';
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

/** What embedded pages let the header show. */
export function useHeaderVisibility() {
  const [isShown, setShown] = useState(AT_START);
  const [rightLogo, setRightLogo] = useState('');
  const update = useCallback(({ e }: { e: MessageEvent<HeaderUpdate> }) => {
    const { hide = [], show = [] } = e.data;
    const changes = [
      ...hide.map((entry) => ({ ...entry, to: false })),
      ...show.map((entry) => ({ ...entry, to: true })),
    ];
    setShown((known) => ({
      ...known,
      ...Object.fromEntries(changes.map(({ selector, to }) => [selector, to])),
    }));
    const logo = show.findLast(({ selector, html }) => selector === '#rightLogo' && html)?.html;
    if (!logo) return;
    // Most members never see such a logo, and what cleans it is large.
    void keepTrying(() => import('app/_components/HTMLContent/sanitizeHTML')).then(({ sanitizeHTML }) =>
      setRightLogo(sanitizeHTML(logo)),
    );
  }, []);
  useZFrame(ZFrameAction.headerUpdate, update);
  return { isShown, rightLogo };
}

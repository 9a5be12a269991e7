import { takeOver } from 'app/graphql/hooks/posts/drafts/keptDrafts';
import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { useMainPanePlugin } from 'app/plugins/MainPane/useMainPanePlugin';
import { useEffect, useState } from 'react';
import { useRoomsAhead } from './useRoomsAhead';

/** How texts of the frame are written; the loader has brought the usual weight already. */
const FONTS = ['600 1em Assistant', '700 1em Assistant'];

/** Prepares what the frame needs while the member is still being asked for. Answers whether the frame must wait. */
export function useFirstAnswers() {
  useRoomsAhead();
  useEffect(() => {
    // Texts that are drawn before their font is here are laid out twice, and change under the reader's eyes.
    for (const font of FONTS) document.fonts.load(font).catch(() => undefined);
  }, []);
  // An editor that opens looks at once for what a page before this one has left behind.
  const [isTakingOver, setIsTakingOver] = useState(true);
  useEffect(() => {
    const goOn = () => setIsTakingOver(false);
    takeOver().then(goOn, goOn);
  }, []);

  const plugins = useMainPanePlugin();
  const hiddenElements = useShowHideSetting({ name: 'nav-header' });
  return plugins.loading || hiddenElements.loading || isTakingOver;
}

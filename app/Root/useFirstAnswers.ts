import { takeOver } from 'app/graphql/hooks/posts/drafts/keptDrafts';
import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { useMainPanePlugin } from 'app/plugins/MainPane/useMainPanePlugin';
import { useEffect, useState } from 'react';
import { useRoomsAhead } from './useRoomsAhead';

/** Prepares what the frame needs while the member is still being asked for. Answers whether the frame must wait. */
export function useFirstAnswers() {
  useRoomsAhead();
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

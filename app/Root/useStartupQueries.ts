import { adoptOrphanedDrafts } from 'app/graphql/hooks/posts/drafts/storedDrafts';
import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { useMainPanePlugin } from 'app/plugins/MainPane/useMainPanePlugin';
import { useEffect, useState } from 'react';
import { usePrefetchRoom } from './usePrefetchRoom';

/** Prepares the app shell while the member is still loading. Returns whether the app shell has to wait. */
export function useStartupQueries() {
  usePrefetchRoom();
  // An editor that opens looks for drafts of earlier pages at once, so those have to be taken over first.
  const [isTakingOver, setIsTakingOver] = useState(true);
  useEffect(() => {
    const stopWaiting = () => setIsTakingOver(false);
    adoptOrphanedDrafts().then(stopWaiting, stopWaiting);
  }, []);

  const plugins = useMainPanePlugin();
  const hiddenElements = useShowHideSetting({ name: 'nav-header' });
  return plugins.loading || hiddenElements.loading || isTakingOver;
}

import { publishAppRouter } from 'app/_helpers/router/publishAppRouter';
import { followClicks } from 'app/_helpers/withinClick';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { InjectableScript } from 'app/plugins/InjectableScript';
import { TermsAndConditions } from 'app/plugins/TermsAndConditions';
import { useEffect } from 'react';
import { BlurContextProvider } from './BlurContext';
import { DrawerContextProvider } from './DrawerContextProvider';
import { firstList } from './firstList';
import { LegacyDialogs } from './LegacyDialogs';
import { preloadPages } from './pages';
import { UserConfirmation } from './RouteLeavingGuard';
import { SidebarNavigator } from './SidebarNavigator';
import { TutorialNavigator } from './TutorialNavigator';
import { ZFrameNavigator } from './ZFrameNavigator';

/** Starts preloading after this time on a page without a list. Lists report when they have loaded. */
const TIME_FOR_FIRST_PAGE = 3000;

/** Gives the list's images time to load first. */
const TIME_FOR_PICTURES = 1000;

/** The app shell with its contexts. */
export function Navigator() {
  const { data: user } = useUser();
  useEffect(() => {
    publishAppRouter();
    // Tells the phone's shell to hide the splash screen.
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
    let timer = window.setTimeout(preloadPages, TIME_FOR_FIRST_PAGE);
    let isUnmounted = false;
    void firstList.then(() => {
      window.clearTimeout(timer);
      if (!isUnmounted) timer = window.setTimeout(preloadPages, TIME_FOR_PICTURES);
    });
    return () => {
      isUnmounted = true;
      window.clearTimeout(timer);
    };
  }, []);
  useEffect(followClicks, []);
  return (
    <BlurContextProvider>
      <DrawerContextProvider>
        <TermsAndConditions />
        <ZFrameNavigator />
        <SidebarNavigator userId={user?.id} />
        {user && <TutorialNavigator userId={user.id} />}
        <InjectableScript />
        <LegacyDialogs />
        <UserConfirmation />
      </DrawerContextProvider>
    </BlurContextProvider>
  );
}

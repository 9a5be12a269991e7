import { publishAppRouter } from 'app/_helpers/router/publishAppRouter';
import { followClicks } from 'app/_helpers/withinClick';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { InjectableScript } from 'app/plugins/InjectableScript';
import { TermsAndConditions } from 'app/plugins/TermsAndConditions';
import { useEffect } from 'react';
import { BlurContextProvider } from './BlurContext';
import { DrawerContextProvider } from './DrawerContextProvider';
import { firstList } from './firstList';
import { OlderDialogs } from './OlderDialogs';
import { preloadPages } from './pages';
import { UserConfirmation } from './RouteLeavingGuard';
import { SidebarNavigator } from './SidebarNavigator';
import { TutorialNavigator } from './TutorialNavigator';
import { ZFrameNavigator } from './ZFrameNavigator';

/** For a page without a list; one with a list tells when it is there. */
const TIME_FOR_FIRST_PAGE = 3000;

/** The pictures of the list come first. */
const TIME_FOR_PICTURES = 1000;

/** The signed-in frame with its contexts. */
export function Navigator() {
  const { data: user } = useUser();
  useEffect(() => {
    publishAppRouter();
    // The phone's splash screen stays until the first screen stands.
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
    let timer = window.setTimeout(preloadPages, TIME_FOR_FIRST_PAGE);
    let isGone = false;
    void firstList.then(() => {
      window.clearTimeout(timer);
      if (!isGone) timer = window.setTimeout(preloadPages, TIME_FOR_PICTURES);
    });
    return () => {
      isGone = true;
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
        <OlderDialogs />
        <UserConfirmation />
      </DrawerContextProvider>
    </BlurContextProvider>
  );
}

import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { InjectableScript } from 'app/plugins/InjectableScript';
import { TermsAndConditions } from 'app/plugins/TermsAndConditions';
import { useEffect } from 'react';
import { BlurContextProvider } from './BlurContext';
import { DrawerContextProvider } from './DrawerContextProvider';
import { preloadPages } from './pages';
import { publishAppRouter } from './publishAppRouter';
import { UserConfirmation } from './RouteLeavingGuard';
import { SidebarNavigator } from './SidebarNavigator';
import { TutorialNavigator } from './TutorialNavigator';
import { ZFrameNavigator } from './ZFrameNavigator';

const TIME_FOR_FIRST_PAGE = 3000;

/** The signed-in frame with its contexts. */
export function Navigator() {
  const { data: user } = useUser();
  useEffect(() => {
    publishAppRouter();
    // The phone's splash screen stays until the first screen stands.
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
    const timer = window.setTimeout(preloadPages, TIME_FOR_FIRST_PAGE);
    return () => window.clearTimeout(timer);
  }, []);
  return (
    <BlurContextProvider>
      <DrawerContextProvider>
        <TermsAndConditions />
        <ZFrameNavigator />
        <SidebarNavigator userId={user?.id} />
        {user && <TutorialNavigator userId={user.id} />}
        <InjectableScript />
        <UserConfirmation />
      </DrawerContextProvider>
    </BlurContextProvider>
  );
}

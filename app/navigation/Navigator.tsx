import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useEffect } from 'react';
import { BlurContextProvider } from './BlurContext';
import { DrawerContextProvider } from './DrawerContextProvider';
import { publishAppRouter } from './publishAppRouter';
import { UserConfirmation } from './RouteLeavingGuard';
import { SidebarNavigator } from './SidebarNavigator';
import { TutorialNavigator } from './TutorialNavigator';
import { ZFrameNavigator } from './ZFrameNavigator';

/** The signed-in frame with its contexts. */
export function Navigator() {
  const { data: user } = useUser();
  useEffect(() => {
    publishAppRouter();
    // The phone's splash screen stays until the first screen stands.
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
  }, []);
  return (
    <BlurContextProvider>
      <DrawerContextProvider>
        <ZFrameNavigator />
        <SidebarNavigator userId={user?.id} />
        {user && <TutorialNavigator userId={user.id} />}
        <UserConfirmation />
      </DrawerContextProvider>
    </BlurContextProvider>
  );
}

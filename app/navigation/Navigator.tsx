import { useEffect } from 'react';
import { BlurContextProvider } from './BlurContext';
import { DrawerContextProvider } from './DrawerContextProvider';
import { UserConfirmation } from './RouteLeavingGuard';
import { SidebarNavigator } from './SidebarNavigator';

/** The signed-in frame with its contexts. */
export function Navigator() {
  // The phone's splash screen stays until the first screen stands.
  useEffect(() => {
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
  }, []);
  return (
    <BlurContextProvider>
      <DrawerContextProvider>
        <SidebarNavigator />
        <UserConfirmation />
      </DrawerContextProvider>
    </BlurContextProvider>
  );
}

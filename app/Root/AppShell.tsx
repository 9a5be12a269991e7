import { preloadable } from 'app/_helpers/preloadable';
import { OnlinePresenceContextProvider } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { DeferredPart } from 'app/navigation/DeferredPart';
import { Navigator } from 'app/navigation/Navigator';
import { lazy } from 'react';
import { useMatch } from 'react-router';
import { AppContainer } from './AppContainer';

const AfterStart = preloadable(() => import('./AfterStart'));

/** A page that shows the shared components. The production build leaves it out. */
const KitView = import.meta.env.DEV ? lazy(() => import('app/_views/KitView')) : null;

/** The app shell: everything that a signed-in member sees. */
export default function AppShell() {
  return (
    <>
      <OnlinePresenceContextProvider>
        <AppContainer>
          <Screens />
        </AppContainer>
      </OnlinePresenceContextProvider>
      <DeferredPart>
        <AfterStart />
      </DeferredPart>
    </>
  );
}

/** The only component here that follows the URL, so that a page change doesn't render everything around it. */
function Screens() {
  const isKit = useMatch('/kit/*') !== null;
  return KitView && isKit ? <KitView /> : navigator;
}

const navigator = <Navigator />;

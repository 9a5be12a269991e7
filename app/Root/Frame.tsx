import { preloadable } from 'app/_helpers/preloadable';
import { OnlinePresenceContextProvider } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { LatePart } from 'app/navigation/LatePart';
import { Navigator } from 'app/navigation/Navigator';
import { lazy } from 'react';
import { useMatch } from 'react-router';
import { AppContainer } from './AppContainer';

const AfterStart = preloadable(() => import('./AfterStart'));

/** The page of shared components; the production build leaves it out. */
const KitView = import.meta.env.DEV ? lazy(() => import('app/_views/KitView')) : null;

/** All that a member sees. */
export default function Frame() {
  return (
    <>
      <OnlinePresenceContextProvider>
        <AppContainer>
          <Screens />
        </AppContainer>
      </OnlinePresenceContextProvider>
      <LatePart>
        <AfterStart />
      </LatePart>
    </>
  );
}

/** Alone in following the address, so that a page that opens doesn't draw everything around it anew. */
function Screens() {
  const isKit = useMatch('/kit/*') !== null;
  return KitView && isKit ? <KitView /> : navigator;
}

const navigator = <Navigator />;

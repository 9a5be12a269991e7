import { useInitializePushNotifications } from 'app/_helpers/hooks/useInitializePushNotifications';
import { useResumeMessages } from 'app/graphql/hooks/chat/useOutboxes';
import { useResumeDrafts } from 'app/graphql/hooks/posts/drafts/useResumeDrafts';
import { OnlinePresenceContextProvider } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { Navigator } from 'app/navigation/Navigator';
import { lazy } from 'react';
import { useMatch } from 'react-router';
import { AppContainer } from './AppContainer';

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
      <AppNotifications />
    </>
  );
}

/** Alone in following the address, so that a page that opens doesn't draw everything around it anew. */
function Screens() {
  const isKit = useMatch('/kit/*') !== null;
  return KitView && isKit ? <KitView /> : navigator;
}

const navigator = <Navigator />;

function AppNotifications() {
  useInitializePushNotifications();
  useResumeDrafts();
  useResumeMessages();
  return null;
}

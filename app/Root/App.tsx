import { Loader } from 'app/_components/elements/NewLoader';
import { useInitializePushNotifications } from 'app/_helpers/hooks/useInitializePushNotifications';
import { useResumeMessages } from 'app/graphql/hooks/chat/useOutboxes';
import { useNotifyUserSubscription } from 'app/graphql/hooks/notifications/subscriptions';
import { UnreadNotificationsContextProvider } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { useResumeDrafts } from 'app/graphql/hooks/posts/drafts/useResumeDrafts';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { OnlinePresenceContextProvider } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { Navigator } from 'app/navigation/Navigator';
import { lazy, useEffect } from 'react';
import { useMatch } from 'react-router';
import { AppContainer } from './AppContainer';
import { AuthenticatedWrapper } from './AuthenticatedWrapper';

/** The page of shared components; the production build leaves it out. */
const KitView = import.meta.env.DEV ? lazy(() => import('app/_views/KitView')) : null;

/** The signed-in application. Right after sign-in the settings are still those for everybody, so they load again. */
export default function App() {
  const { settings, refetch } = useSettings();
  useNotifyUserSubscription();
  useEffect(() => {
    if (!settings.isAuthenticatedVersion) void refetch();
  }, [settings.isAuthenticatedVersion, refetch]);
  if (!settings.isAuthenticatedVersion) return <Loader />;
  return (
    <AuthenticatedWrapper>
      <OnlinePresenceContextProvider>
        <UnreadNotificationsContextProvider>
          <AppContainer>
            <Screens />
          </AppContainer>
        </UnreadNotificationsContextProvider>
      </OnlinePresenceContextProvider>
      <AppNotifications />
    </AuthenticatedWrapper>
  );
}

/** Alone in following the address, so that a page that opens doesn't draw everything around it anew. */
function Screens() {
  const isKit = useMatch('/kit/*') !== null;
  return KitView && isKit ? <KitView /> : frame;
}

const frame = <Navigator />;

function AppNotifications() {
  useInitializePushNotifications();
  useResumeDrafts();
  useResumeMessages();
  return null;
}

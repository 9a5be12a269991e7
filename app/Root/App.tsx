import { useInitializePushNotifications } from 'app/_helpers/hooks/useInitializePushNotifications';
import HomeView from 'app/_views/HomeView';
import PostView from 'app/_views/PostViews';
import { useNotifyUserSubscription } from 'app/graphql/hooks/notifications/subscriptions';
import { UnreadNotificationsContextProvider } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { PostListRefetchContextProvider } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { OnlinePresenceContextProvider } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { lazy, useEffect } from 'react';
import { matchPath, useLocation } from 'react-router';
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
  if (!settings.isAuthenticatedVersion) return null;
  return (
    <AuthenticatedWrapper>
      <OnlinePresenceContextProvider>
        <UnreadNotificationsContextProvider>
          <AppContainer>
            <PostListRefetchContextProvider>
              <Screens />
            </PostListRefetchContextProvider>
          </AppContainer>
        </UnreadNotificationsContextProvider>
      </OnlinePresenceContextProvider>
      <AppNotifications />
    </AuthenticatedWrapper>
  );
}

function AppNotifications() {
  useInitializePushNotifications();
  return null;
}

function Screens() {
  useEffect(() => {
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
  }, []);
  const { pathname } = useLocation();
  const post = matchPath('/posts/:postId', pathname);
  if (KitView && matchPath('/kit/*', pathname)) return <KitView />;
  return (
    <div style={{ display: 'flex', height: '100%' }}>
      <HomeView />
      {post && <PostView key={post.params.postId} postId={Number(post.params.postId)} />}
    </div>
  );
}

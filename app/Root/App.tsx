import { Loader } from 'app/_components/elements/NewLoader';
import HomeView from 'app/_views/HomeView';
import PostView from 'app/_views/PostViews';
import { UnreadNotificationsContextProvider } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { OnlinePresenceContextProvider } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { lazy, useEffect } from 'react';
import { matchPath, useLocation } from 'react-router';

/** The page of shared components; the production build leaves it out. */
const KitView = import.meta.env.DEV ? lazy(() => import('app/_views/KitView')) : null;

export default function App() {
  const { settings, refetch } = useSettings();
  useEffect(() => {
    if (!settings.isAuthenticatedVersion) void refetch();
  }, [settings.isAuthenticatedVersion, refetch]);
  return settings.isAuthenticatedVersion ? <Frame /> : null;
}

function Frame() {
  const { loading } = useUser();
  const { pathname } = useLocation();
  const post = matchPath('/posts/:postId', pathname);
  if (loading) return <Loader />;
  if (KitView && matchPath('/kit/*', pathname)) return <KitView />;
  return (
    <OnlinePresenceContextProvider>
      <UnreadNotificationsContextProvider>
        <div style={{ display: 'flex', height: '100%' }}>
          <HomeView />
          {post && <PostView key={post.params.postId} postId={Number(post.params.postId)} />}
        </div>
      </UnreadNotificationsContextProvider>
    </OnlinePresenceContextProvider>
  );
}

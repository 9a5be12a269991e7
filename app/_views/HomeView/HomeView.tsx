/*
 * Decides what fills the start page from the path, the main pane plugin and the user's settings.
 * An active plugin takes over the page unless the path asks for a list. Otherwise a split pane
 * shows drafts or the home lists on one side, and an open post or a placeholder on the other.
 */
import { Loader } from 'app/_components/elements';
import { preloadable } from 'app/_helpers/preloadable';
import { HomePostList } from 'app/_views/ListViews';
import { GenericPostList } from 'app/_views/ListViews/GenericPostList';
import { PostDetails } from 'app/_views/PostViews/PostDetails';
import { SelectItemToRead } from 'app/_views/PostViews/SelectItemToRead';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useUserClientSettings } from 'app/graphql/hooks/user/query/useUserClientSettings';
import { SplitPane } from 'app/navigation/SplitPane';
import { MainPane } from 'app/plugins/MainPane/MainPane';
import { useMainPanePlugin } from 'app/plugins/MainPane/useMainPanePlugin';
import { Suspense } from 'react';
import { useLocation } from 'react-router';

/**
 * Loaded on demand, so it has to render inside the Suspense boundary below.
 */
const DefaultHomeView = preloadable(() => import('./DefaultHomeView'));

const NOTIFICATIONS_TAB = 1;

/** The start page: the home feed or the notifications, beside the open post or the default home page. */
export function HomeView({ selectedTab = 0 }: { selectedTab?: number }) {
  const { pathname } = useLocation();
  const { isMainPainActive, loading } = useMainPanePlugin();
  const { data: settings } = useUserClientSettings({ userId: useUser().data?.id });
  const { isValidPostId, isDraftList } = usePostRouting();

  if (loading) return <Loader size={90} />;
  // Both /posts and /posts/12 match, but /notifications without a further slash doesn't.
  const isListRequested = pathname.startsWith('/notifications/') || pathname.startsWith('/posts');
  if (isMainPainActive && !isListRequested) return <MainPane />;

  // The user's preference applies only at the root path, so it can't override a path that names a
  // list.
  const startsWithNotifications = pathname === '/' && settings.homefeedList === 'notificationList';
  // A tab of 0 counts as no choice. At the root path, 0 with the notification preference gives tab
  // 1, while a given tab of 1 or more stays.
  const tab = selectedTab || (startsWithNotifications ? NOTIFICATIONS_TAB : 0);
  const home = isDraftList ? <SelectItemToRead /> : <DefaultHomeView />;
  return (
    <SplitPane
      listComponent={
        isDraftList ? <GenericPostList type={PostListType.drafts} /> : <HomePostList selectedTab={tab} />
      }
      detailsComponent={
        <Suspense fallback={<Loader size={90} />}>{isValidPostId ? <PostDetails /> : home}</Suspense>
      }
    />
  );
}

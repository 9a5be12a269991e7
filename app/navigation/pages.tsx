import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { lazy } from 'react';
import { ComingPage } from './ComingPage';

// Pages that share a view share its entry here, so that going from one to the other keeps what is on screen.
const HomeView = lazy(() => import('app/_views/HomeView'));
const PostViews = lazy(() => import('app/_views/PostViews'));
const RoomViews = lazy(() => import('app/_views/RoomViews'));

/** The pages behind the routes, each loaded when it is first shown. */
export const pages = {
  profile: <ComingPage />,
  chat: <ComingPage />,
  roomCreator: <ComingPage />,
  platform: <ComingPage />,
  formBuilder: <ComingPage />,
  home: <HomeView />,
  notifications: <HomeView selectedTab={1} />,
  room: <RoomViews />,
  bookmarks: <PostViews key="bookmarks" type={PostListType.bookmarks} />,
  featuredPosts: <PostViews key="featuredPosts" type={PostListType.featuredPosts} />,
  privatePosts: <PostViews key="privatePosts" type={PostListType.privatePosts} />,
  search: <ComingPage />,
  taskDashboard: <ComingPage />,
  myTrainingDashboard: <ComingPage />,
  trainingDashboard: <ComingPage />,
  calendar: <ComingPage />,
  engagementAnalytics: <ComingPage />,
  memberManagement: <ComingPage />,
  menuEditor: <ComingPage />,
  collection: <ComingPage />,
  support: <ComingPage />,
  pluginManager: <ComingPage />,
  branding: <ComingPage />,
};

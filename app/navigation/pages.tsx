import { preloadDialogs } from 'app/_components/Modals/ModalContext';
import { picturesInView } from 'app/_helpers/picturesInView';
import { preloadable } from 'app/_helpers/preloadable';
import HomeView from 'app/_views/HomeView';
import { PostDetails } from 'app/_views/PostViews/PostDetails';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';

// Pages with the same view share one component, so that it stays mounted when the member switches between them.
const PostViews = preloadable(() => import('app/_views/PostViews'));
const RoomViews = preloadable(() => import('app/_views/RoomViews'));
const Support = preloadable(() => import('app/_views/Support'));
const TaskDashboard = preloadable(() => import('app/_views/TaskDashboard'));
const TrainingDashboard = preloadable(() => import('app/_views/TrainingDashboard'));
const MyTraining = preloadable(() => import('app/_views/TrainingDashboard/MyTraining'));
const EngagementAnalyticsView = preloadable(() => import('app/_views/EngagementAnalyticsView'));
const CollectionView = preloadable(() => import('app/_views/Collection'));
const ChatView = preloadable(() => import('app/ChatView'));
const MemberManagementView = preloadable(() => import('app/_views/MemberManagementView'));
const CalendarView = preloadable(() => import('app/_views/CalendarView'));
const MenuEditor = preloadable(() => import('app/_components/MenuRedesign/MenuEditor'));
const BrandingView = preloadable(() => import('app/_views/BrandingView'));
const SearchView = preloadable(() => import('app/_views/SearchView'));
const PluginManager = preloadable(() => import('app/_views/PluginManager'));
const ProfileView = preloadable(() => import('app/_views/ProfileView/ProfileView'));

// The legacy screens, with the store that only they need.
const FormBuilder = preloadable(() => import('app/_views/storeViews/FormBuilder'));
const RoomCreator = preloadable(() => import('app/_views/storeViews/RoomCreator'));
const PlatformDashboard = preloadable(() => import('app/_views/storeViews/PlatformDashboard'));

/** Preloads the screens that members usually open next, one after another, so that the current page has priority. */
export async function preloadPages() {
  for (const fetchCode of [preloadDialogs, PostDetails.fetchCode, PostViews.fetchCode, RoomViews.fetchCode]) {
    await picturesInView();
    await fetchCode();
  }
}

/** The pages by name. The home page is part of the app shell; the others load when they are first opened. */
export const pages = {
  profile: <ProfileView />,
  chat: <ChatView />,
  roomCreator: <RoomCreator />,
  platform: <PlatformDashboard />,
  formBuilder: <FormBuilder />,
  home: <HomeView />,
  notifications: <HomeView selectedTab={1} />,
  room: <RoomViews />,
  bookmarks: <PostViews key="bookmarks" type={PostListType.bookmarks} />,
  featuredPosts: <PostViews key="featuredPosts" type={PostListType.featuredPosts} />,
  privatePosts: <PostViews key="privatePosts" type={PostListType.privatePosts} />,
  search: <SearchView />,
  taskDashboard: <TaskDashboard />,
  myTrainingDashboard: <MyTraining />,
  trainingDashboard: <TrainingDashboard />,
  calendar: <CalendarView />,
  engagementAnalytics: <EngagementAnalyticsView />,
  memberManagement: <MemberManagementView />,
  menuEditor: <MenuEditor />,
  collection: <CollectionView />,
  support: <Support />,
  pluginManager: <PluginManager />,
  branding: <BrandingView />,
};

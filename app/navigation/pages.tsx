import { preloadDialogs } from 'app/_components/Modals/ModalContext';
import { picturesInView } from 'app/_helpers/picturesInView';
import { preloadable } from 'app/_helpers/preloadable';
import HomeView from 'app/_views/HomeView';
import { PostDetails } from 'app/_views/PostViews/PostDetails';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';

// Pages that share a view share it here, so that going from one to the other keeps what is on screen.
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

// The older screens and all that only they need.
const FormBuilder = preloadable(() => import('app/_views/storeViews/FormBuilder'));
const RoomCreator = preloadable(() => import('app/_views/storeViews/RoomCreator'));
const PlatformDashboard = preloadable(() => import('app/_views/storeViews/PlatformDashboard'));

/** Fetches what members open next while they look at the first page: piece by piece, so that it gives way to that one. */
export async function preloadPages() {
  for (const fetchCode of [preloadDialogs, PostDetails.fetchCode, PostViews.fetchCode, RoomViews.fetchCode]) {
    await picturesInView();
    await fetchCode();
  }
}

/** The pages behind the routes. The home page comes with the frame, any other loads when it is first shown. */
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

import { ComingPage } from './ComingPage';

/** The pages behind the routes, each loaded when it is first shown. */
export const pages = {
  profile: <ComingPage />,
  chat: <ComingPage />,
  roomCreator: <ComingPage />,
  platform: <ComingPage />,
  formBuilder: <ComingPage />,
  home: <ComingPage />,
  notifications: <ComingPage />,
  room: <ComingPage />,
  bookmarks: <ComingPage />,
  featuredPosts: <ComingPage />,
  privatePosts: <ComingPage />,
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

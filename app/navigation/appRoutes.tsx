/*
 * Lists the app's routes as plain data, which SidebarNavigator gives to RouteSwitch. Three helpers
 * build the entries: redirects name another route, while pages and sections name an element and
 * differ in whether subpaths match. The elements are created once, when the module with the pages
 * loads, so nothing from the current URL is passed to them here.
 */
import { BRANDING_PATHS, routes } from 'app/_helpers/router/routes';
import { pages } from './pages';
import type { RouteEntry } from './RouteSwitch';

/**
 * Without `exact`, a redirect matches subpaths too, so longer paths have to stand before shorter
 * ones. If /loops/:roomId came first, /loops/7/members would lead to the room instead of its
 * members. For the same reason /rooms stands after the entries of the single rooms.
 */
const redirect = (from: string, redirectTo: string): RouteEntry => ({ paths: [from], redirectTo });
/**
 * With `exact`, deeper paths don't match, so each has to be listed, as the home page does with its
 * posts. Paths in one call share one element: the same view serves a list with and without an open
 * post.
 */
const page = (element: RouteEntry['page'], ...paths: string[]): RouteEntry => ({
  paths,
  exact: true,
  page: element,
});
/** A route that also matches all subpaths. */
const section = (element: RouteEntry['page'], ...paths: string[]): RouteEntry => ({ paths, page: element });

/** The page of each path. The first entry that matches wins, so the order matters. */
export const appRoutes: readonly RouteEntry[] = [
  // Paths of the classic interface, which emails and bookmarks still contain.
  redirect('/loops/:roomId/posts/:postId', routes.roomPost),
  redirect('/loops/:roomId/members', routes.roomMembers),
  redirect('/loops/:roomId/posts', routes.room),
  redirect('/folders/:id/posts', routes.home),
  redirect('/tickets/:roomId/posts', routes.room),
  redirect('/events/:roomId/posts', routes.room),
  redirect('/loops/:roomId', routes.room),
  redirect('/users/0/search', routes.search),
  redirect('/archived/:roomId', routes.roomArchived),
  redirect('/members/:userId/profiles', routes.profile),

  page(pages.profile, routes.profile, routes.subscribed, routes.profileNotifications),
  page(pages.chat, routes.chatRoom),
  section(pages.roomCreator, routes.roomCreator, routes.roomEditor),
  section(pages.platform, routes.platform),
  section(pages.formBuilder, routes.formBuilder),
  page(
    pages.home,
    routes.home,
    routes.explicitHome,
    routes.homePost,
    routes.homePosts,
    routes.posts,
    routes.post,
  ),
  page(pages.notifications, routes.notifications, routes.notificationsPost),
  redirect('/notifications/posts', routes.notifications),
  section(
    pages.room,
    routes.roomArchivedPost,
    routes.roomArchived,
    routes.roomMember,
    routes.roomPost,
    routes.room,
  ),
  redirect('/rooms', routes.roomCreator),
  section(pages.bookmarks, routes.bookmarkPost, routes.bookmarks),
  section(pages.featuredPosts, routes.featurePost, routes.featuredPosts),
  section(pages.privatePosts, routes.privatePost, routes.privatePosts),
  page(pages.search, routes.search, routes.searchPost, routes.searchMember),
  redirect('/search/posts', routes.search),
  page(pages.taskDashboard, routes.taskDashboard),
  page(pages.myTrainingDashboard, routes.myTrainingDashboard),
  page(pages.trainingDashboard, routes.trainingDashboard),
  page(pages.calendar, routes.calendar),
  page(pages.engagementAnalytics, routes.engagementAnalytics),
  page(pages.memberManagement, routes.memberManagement),
  page(pages.menuEditor, routes.menuEditor),
  page(pages.collection, routes.collection),
  page(pages.support, routes.support),
  page(pages.pluginManager, routes.pluginManager),
  page(pages.branding, ...BRANDING_PATHS),
];

import { addressOf } from 'app/_helpers/router/addressOf';
import { routes } from 'app/_helpers/router/routes';

interface Address {
  pathname: string;
  search: string;
}

/** Where the posts of a list open, by how the list's own address begins. */
const POST_ROUTES = {
  [routes.explicitHome]: routes.homePost,
  [routes.privatePosts]: routes.privatePost,
  [routes.bookmarks]: routes.bookmarkPost,
  [routes.featuredPosts]: routes.featurePost,
  [routes.search]: routes.searchPost,
};

/** The address of a post beside the list that is on screen, whose filters stay in force. */
export function getPostAddress(postId: number, { pathname, search, roomId }: Address & { roomId?: string }) {
  const list = pathname === routes.home ? routes.explicitHome : pathname;
  const [, route] = Object.entries(POST_ROUTES).find(([start]) => list.startsWith(start)) ?? [];
  if (route) return addressOf(route, { postId }) + search;
  if (!roomId) return addressOf(routes.post, { postId }) + search;
  if (pathname.includes('/archived')) return addressOf(routes.roomArchivedPost, { roomId, postId });
  return addressOf(routes.roomPost, { roomId, postId }) + search;
}

/**
 * The address with another post in place of the open one, or with none. `openId` is the route's own text; a room may
 * have the same number, but stands before it.
 */
export function replacePost({ pathname, search }: Address, openId: string, nextId?: number) {
  const segments = pathname.split('/');
  const place = segments.lastIndexOf(openId);
  if (place >= 0) segments.splice(place, 1, ...(nextId === undefined ? [] : [String(nextId)]));
  return `${segments.join('/')}${search}`;
}

import { routes } from 'app/_helpers/router/routes';
import { generatePath, matchPath } from 'react-router';

interface Address {
  pathname: string;
  search: string;
}

/** Where the posts of a list open. The longest come first: the archive of a room stands within the room. */
const POST_ROUTES = Object.values(routes)
  .filter((route) => route.endsWith('/:postId'))
  .sort((one, other) => other.length - one.length);

const listOf = (postRoute: string) => postRoute.replace(/(\/posts)?\/:postId$/, '');

/** The address of a post beside the list that is on screen, whose filters stay in force. An archive has none. */
export function getPostAddress(
  postId: number,
  { pathname, search, roomId = '' }: Address & { roomId?: string },
) {
  const list = pathname === routes.home ? routes.explicitHome : pathname;
  const route =
    POST_ROUTES.find((post) => matchPath({ path: listOf(post), end: false }, list)) ?? routes.post;
  const address = generatePath<string>(route, { roomId, postId: String(postId) });
  return route === routes.roomArchivedPost ? address : address + search;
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

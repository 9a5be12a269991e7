import { routes } from 'app/_helpers/router/routes';
import { generatePath, matchPath } from 'react-router';

interface PostLocation {
  pathname: string;
  search: string;
}

/**
 * The routes in which a post opens beside its list, the longest first: the archive's route starts with that of its
 * room.
 */
const POST_ROUTES = Object.values(routes)
  .filter((route) => route.endsWith('/:postId'))
  .sort((one, other) => other.length - one.length);

const listOf = (postRoute: string) => postRoute.replace(/(\/posts)?\/:postId$/, '');

/** The path of a post beside the current list, with the list's filters. An archive has no filters. */
export function getPostPath(
  postId: number,
  { pathname, search, roomId = '' }: PostLocation & { roomId?: string },
) {
  const list = pathname === routes.home ? routes.explicitHome : pathname;
  const route =
    POST_ROUTES.find((post) => matchPath({ path: listOf(post), end: false }, list)) ?? routes.post;
  const newPath = generatePath<string>(route, { roomId, postId: String(postId) });
  return route === routes.roomArchivedPost ? newPath : newPath + search;
}

/**
 * Replaces the open post in a path, or removes it. Searches from the end, since a room in the path may have the same
 * id.
 */
export function replacePost({ pathname, search }: PostLocation, openId: string, nextId?: number) {
  const segments = pathname.split('/');
  const index = segments.lastIndexOf(openId);
  if (index >= 0) segments.splice(index, 1, ...(nextId === undefined ? [] : [String(nextId)]));
  return `${segments.join('/')}${search}`;
}

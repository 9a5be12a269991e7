interface Address {
  pathname: string;
  search: string;
}

/** Where the posts of a list open, by how the list's own address begins. */
const POST_PATHS = {
  '/home': '/home/posts',
  '/private_posts': '/private_posts',
  '/bookmarks/0/posts': '/bookmarks/0/posts',
  '/featured_posts': '/featured_posts',
  '/search': '/search/posts',
};

/** The address of a post beside the list that is on screen, whose filters stay in force. */
export function getPostAddress(id: number, { pathname, search, roomId }: Address & { roomId?: string }) {
  const list = pathname === '/' ? '/home' : pathname;
  const [, path] = Object.entries(POST_PATHS).find(([start]) => list.startsWith(start)) ?? [];
  if (path) return `${path}/${id}${search}`;
  if (pathname.includes('/archived')) return `/rooms/${roomId}/archived/${id}`;
  return `${roomId ? `/rooms/${roomId}` : ''}/posts/${id}${search}`;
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

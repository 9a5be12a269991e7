import { RightDrawerType, useDrawerContext } from 'app/navigation/DrawerContext';
import { useLocalReadPostContext } from 'app/navigation/LocalReadPostContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { useLocation, useNavigate } from 'react-router';

interface Place {
  pathname: string;
  search: string;
  roomId?: string;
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
export function getPostAddress(id: number, { pathname, search, roomId }: Place) {
  const list = pathname === '/' ? '/home' : pathname;
  const [, path] = Object.entries(POST_PATHS).find(([start]) => list.startsWith(start)) ?? [];
  if (path) return `${path}/${id}${search}`;
  if (pathname.includes('/archived')) return `/rooms/${roomId}/archived/${id}`;
  return `${roomId ? `/rooms/${roomId}` : ''}/posts/${id}${search}`;
}

/** Opens a post beside the list, and a draft in the composer. */
export function useOpenPost({ id, draft }: { id: number; draft: boolean }) {
  const { addReadPostId } = useLocalReadPostContext();
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer;
  const { pathname, search } = useLocation();
  const { roomId } = useRouteParams();
  const navigate = useNavigate();
  return () => {
    addReadPostId(id);
    if (draft)
      toggleRightDrawer?.({ open: true, type: RightDrawerType.draftPost, drawerProps: { postId: id } })({});
    else void navigate(getPostAddress(id, { pathname, search, roomId }));
  };
}

/*
 * Returns a click handler that either opens the right drawer or navigates, depending on whether
 * the post is a draft.
 */
import { RightDrawerType, useDrawerContext } from 'app/navigation/DrawerContext';
import { getPostPath } from 'app/navigation/postPath';
import { useRouteParams } from 'app/navigation/routeParams';
import { useLocation, useNavigate } from 'react-router';

/** Opens a post beside the list, or a draft in the composer. */
export function useOpenPost({ id, draft }: { id: number; draft: boolean }) {
  // Outside a drawer provider this can be undefined, and a click on a draft then does nothing.
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer;
  const { pathname, search } = useLocation();
  const { roomId } = useRouteParams();
  const navigate = useNavigate();
  return () => {
    // The first call returns an event handler, which is run at once with an empty object as its
    // event.
    if (draft)
      toggleRightDrawer?.({ open: true, type: RightDrawerType.draftPost, drawerProps: { postId: id } })({});
    else void navigate(getPostPath(id, { pathname, search, roomId }));
  };
}

import { toInteger } from 'app/_helpers/toInteger';
import { replacePost } from 'app/navigation/postPath';
import { useRouteParams } from 'app/navigation/routeParams';
import { useCallback } from 'react';
import { useLocation, useNavigate } from 'react-router';

/**
 * Returns a function that closes the post of the URL. It returns false for a post in a dialog, which isn't part of
 * the URL.
 */
export function useLeavePost() {
  const { postId: openId } = useRouteParams();
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  return useCallback(
    (postId: number, options?: { replace: boolean }) => {
      if (!openId || toInteger(openId) !== postId) return false;
      void navigate(replacePost({ pathname, search }, openId), options);
      return true;
    },
    [openId, pathname, search, navigate],
  );
}

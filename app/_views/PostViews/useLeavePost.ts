import { toInteger } from 'app/_helpers/toInteger';
import { replacePost } from 'app/navigation/postAddress';
import { useRouteParams } from 'app/navigation/routeParams';
import { useCallback } from 'react';
import { useLocation, useNavigate } from 'react-router';

/**
 * Closes a post that the address names; what a dialog shows over another page leaves that page's address alone. Answers
 * whether there was something to leave.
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

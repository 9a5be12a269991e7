import { toInteger } from 'app/_helpers/toInteger';
import { replacePost } from 'app/navigation/postPath';
import { useRouteParams } from 'app/navigation/routeParams';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useEffect } from 'react';
import { useLocation, useNavigate, useSearchParams } from 'react-router';

/** Reads the open post from the URL. On a phone, it also brings the details pane to the front. */
export function usePostRouting() {
  const params = useRouteParams();
  const [searchParams] = useSearchParams();
  const { showDetails, setShowDetails } = useSplitPaneContext();
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  const postId = toInteger(params.postId);
  const isValidPostId = !Number.isNaN(postId);
  useEffect(() => {
    if (!isValidPostId) return;
    setShowDetails(true, false);
    // Returns to the list when the member leaves the post.
    return () => setShowDetails(false);
  }, [isValidPostId, setShowDetails]);
  const isNoPost = !isValidPostId && !showDetails && params.postId;
  useEffect(() => {
    if (isNoPost) void navigate(replacePost({ pathname, search }, isNoPost), { replace: true });
  }, [isNoPost, pathname, search, navigate]);
  return {
    isValidPostId,
    isDraftList: searchParams.get('status') === 'draft',
    postId,
    roomId: toInteger(params.roomId),
  };
}

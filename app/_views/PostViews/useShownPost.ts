import { CombinedGraphQLErrors } from '@apollo/client';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { usePost } from 'app/graphql/hooks/posts/query/usePost';
import { usePostPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostPublishedSubscription';
import { useEffect, useState } from 'react';

/**
 * The current post, kept up to date. Once it has loaded, it stays visible after network errors. Only a server error
 * means that the member may not see it.
 */
export function useShownPost({ postId }: { postId: number }) {
  const { data, loading, error, refetch } = usePost({ postId });
  usePostPublishedSubscription({ postId });
  const { enqueueError } = useErrorSnackbar();

  const hasLoaded = !loading && !error;
  const [loaded, setLoaded] = useState(hasLoaded ? data : undefined);
  if (hasLoaded && data !== loaded) setLoaded(data);

  const isRefused = CombinedGraphQLErrors.is(error);
  const isOutdated = error !== undefined && !isRefused && Boolean(loaded);
  useEffect(() => {
    if (isOutdated) enqueueError(error?.message);
  }, [isOutdated, error, enqueueError]);

  return {
    post: error && loaded ? loaded : data,
    loading,
    error,
    refetch,
    isDeleted: Boolean(data?.deleted),
    isRefused,
  };
}

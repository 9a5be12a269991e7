import { NetworkStatus, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useRefetchOnReconnection } from 'app/graphql/client/useRefetchOnReconnection';
import { GET_POST } from './getPost';
import { useListedPost } from './useListedPost';

/** A whole post. While it loads, and after an error, returns what a list has cached of it. */
export function usePost({ postId }: { postId: number }, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { error, data, refetch, networkStatus } = useQuery(GET_POST, { variables: { postId }, fetchPolicy });
  useRefetchOnReconnection(GET_POST, { postId });
  const loading = networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables;
  const listed = useListedPost(postId);
  return { loading, error, data: loading || error || !data ? listed : data.getPost, refetch };
}

/*
 * Loads a post's comments and passes the flat result through `threadOf`, which splits it into the
 * tree, the draft and a lookup function.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useRefetchOnReconnection } from 'app/graphql/client/useRefetchOnReconnection';
import { threadOf } from './commentTree';
import { GET_POST_COMMENTS, type PostComment } from './getPostComments';

/**
 * One shared array, so `threadOf` gets the same reference on renders without data.
 */
const NONE: PostComment[] = [];

/** The post's comment thread, and the member's draft if there is one. */
export function usePostComments(
  { postId }: { postId: number },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network',
) {
  const { loading, error, data, refetch } = useQuery(GET_POST_COMMENTS, {
    variables: { postId },
    fetchPolicy,
  });
  useRefetchOnReconnection(GET_POST_COMMENTS, { postId });
  const { tree, draft, findComment } = threadOf(data?.getPostComments ?? NONE);
  // `commentDrafts` is false until there is data, whatever `threadOf` returns for the empty list.
  return {
    loading,
    error,
    data: tree,
    commentDrafts: data ? draft : (false as const),
    hasDraft: Boolean(draft),
    findComment,
    refetch,
  };
}

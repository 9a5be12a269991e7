import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import { buildCommentTree } from './commentTree';
import { GET_POST_COMMENTS } from './getPostComments';

/** The post's comments as a thread, and the comment that the member has begun, if any. */
export function usePostComments(
  { postId }: { postId: number },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network',
) {
  const { loading, error, data } = useQuery(GET_POST_COMMENTS, { variables: { postId }, fetchPolicy });
  const comments = data?.getPostComments;
  const tree = useMemo(() => buildCommentTree(comments ?? []), [comments]);
  const commentDrafts = comments ? comments.find(({ draft }) => draft) : (false as const);
  return { loading, error, data: tree, commentDrafts, hasDraft: Boolean(commentDrafts) };
}

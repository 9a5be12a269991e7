import type { ApolloCache } from '@apollo/client';
import { GET_POST_COMMENTS, type PostComment } from './query/getPostComments';

/**
 * The one way in which a cached thread changes, whether a live event, publishing or deleting is the reason. The
 * post's total follows from the thread, so the order in which answers and events arrive doesn't matter.
 */
export function updateThread(
  cache: ApolloCache,
  postId: number,
  change: (comments: readonly PostComment[]) => readonly PostComment[],
) {
  const thread = cache.updateQuery({ query: GET_POST_COMMENTS, variables: { postId } }, (data) =>
    data ? { getPostComments: [...change(data.getPostComments)] } : undefined,
  );
  if (!thread) return;
  const published = thread.getPostComments.filter(({ draft, deleted }) => !draft && !deleted);
  cache.modify({
    id: cache.identify({ __typename: 'Post', id: postId }),
    fields: { totalComments: () => published.length },
  });
}

export function withComment(comments: readonly PostComment[], comment: PostComment) {
  const isKnown = comments.some(({ id }) => id === comment.id);
  return isKnown
    ? comments.map((other) => (other.id === comment.id ? comment : other))
    : [...comments, comment];
}

export function withoutComment(comments: readonly PostComment[], commentId: number) {
  return comments.filter(({ id }) => id !== commentId);
}

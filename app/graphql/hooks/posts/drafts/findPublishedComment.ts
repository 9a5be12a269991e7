/*
 * Tells whether an update of a comment has taken effect, by reloading its thread and comparing
 * text and files. The input names only the comment, but threads are loaded by post, so the post's
 * id comes from the cached comment.
 */
import type { ApolloClient } from '@apollo/client';
import type { UpdateCommentInput } from '__generated__/operations';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { GET_POST_COMMENTS, type PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { isEqual } from 'es-toolkit';

/** Finds a published comment with exactly the sent content. */
export async function findPublishedComment(
  client: ApolloClient,
  { commentId, content }: UpdateCommentInput,
  context?: object,
) {
  const known = client.cache.readFragment<PostComment>({
    id: client.cache.identify({ __typename: 'PostComment', id: commentId }),
    fragment: COMMENT_DETAILS_FIELDS,
    fragmentName: 'commentDetailsFields',
  });
  // Without a cached comment there is no post to ask for, and no request is made.
  if (!known) return undefined;
  const { data } = await client.query({
    query: GET_POST_COMMENTS,
    variables: { postId: known.postId },
    fetchPolicy: 'network-only',
    context,
  });
  const comment = data?.getPostComments.find(({ id }) => id === commentId);
  const isAsSent =
    comment?.draft === false &&
    comment.content.body === content?.body &&
    isEqual(filesOf(comment.content.attachments), filesOf(content?.attachments));
  return isAsSent ? comment : undefined;
}

/**
 * Makes a null, missing or empty note equal: { id: 7, note: null } becomes [7, '']. The order of
 * files still counts.
 */
const filesOf = (files: unknown) =>
  ((files ?? []) as { id: number; note?: string | null }[]).map(({ id, note }) => [id, note || '']);

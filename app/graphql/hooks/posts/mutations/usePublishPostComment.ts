/*
 * Publishes a comment through `publishOnce`, which is given two functions: one sends the mutation,
 * the other looks for the comment as already published. Either way the caller gets a result of the
 * same shape, and the draft is ended.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  PublishPostCommentMutation,
  PublishPostCommentMutationVariables,
  UpdateCommentInput,
} from '__generated__/operations';
import { findPublishedComment } from 'app/graphql/hooks/posts/drafts/findPublishedComment';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { usePublishOnce } from 'app/graphql/hooks/posts/drafts/usePublishOnce';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useCallback } from 'react';

export const PUBLISH_POST_COMMENT: TypedDocumentNode<
  PublishPostCommentMutation,
  PublishPostCommentMutationVariables
> = gql`
  ${COMMENT_DETAILS_FIELDS}
  mutation PublishPostComment($input: UpdateCommentInput!) {
    publishPostComment(input: $input) {
      ...commentDetailsFields
    }
  }
`;

/** Publishes a draft, or the new text of a published comment. */
export function usePublishPostComment() {
  const [mutate, { loading, error, client }] = useMutation(PUBLISH_POST_COMMENT, {
    update: (cache, { data }) => {
      const comment = data?.publishPostComment;
      if (!comment) return;
      // The thread gets the server's copy of the comment, not the text that was sent.
      updateThread(cache, comment);
      endDraft(comment.id, { isComment: true });
    },
  });
  const { publishOnce, isUnknown } = usePublishOnce();
  const publishPostComment = useCallback(
    ({ commentId, content, notifyPolicy }: UpdateCommentInput) =>
      publishOnce<{ data?: PublishPostCommentMutation }>({
        publish: () => mutate({ variables: { input: { commentId, content, notifyPolicy } } }),
        // Resolves to undefined if no published comment matches the id and content. A match is
        // wrapped like a mutation result, so callers needn't tell the two apart.
        find: async (context) => {
          const comment = await findPublishedComment(client, { commentId, content }, context);
          if (!comment) return undefined;
          // The mutation's `update` doesn't run for a comment found this way, so the draft has to
          // be ended here.
          endDraft(commentId, { isComment: true });
          return { data: { publishPostComment: comment } };
        },
      }),
    [client, mutate, publishOnce],
  );
  // Stays loading while the outcome is unknown, even when the mutation itself is no longer
  // running.
  return { publishPostComment, loading: loading || isUnknown, isUnknown, error };
}

import { CombinedGraphQLErrors, gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  PublishPostCommentMutation,
  PublishPostCommentMutationVariables,
  UpdateCommentInput,
} from '__generated__/operations';
import { findPublishedComment } from 'app/graphql/hooks/posts/drafts/findPublishedComment';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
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

/** Publishes a draft, or the changed text of a published comment. */
export function usePublishPostComment() {
  const [mutate, { loading, error, client }] = useMutation(PUBLISH_POST_COMMENT, {
    update: (cache, { data }) => {
      const comment = data?.publishPostComment;
      if (!comment) return;
      updateThread(cache, comment);
      endDraft(comment.id, { isComment: true });
    },
  });
  const publishPostComment = useCallback(
    async ({ commentId, content, notifyPolicy }: UpdateCommentInput) => {
      try {
        return await mutate({ variables: { input: { commentId, content, notifyPolicy } } });
      } catch (failure) {
        const comment = CombinedGraphQLErrors.is(failure)
          ? undefined
          : await findPublishedComment(client, { commentId, content }).catch(() => undefined);
        if (!comment) throw failure;
        endDraft(commentId, { isComment: true });
        return { data: { publishPostComment: comment } };
      }
    },
    [client, mutate],
  );
  return { publishPostComment, loading, error };
}

import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  PostCommentPublishedSubscription,
  PostCommentPublishedSubscriptionVariables,
} from '__generated__/operations';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';

export const POST_COMMENT_PUBLISHED: TypedDocumentNode<
  PostCommentPublishedSubscription,
  PostCommentPublishedSubscriptionVariables
> = gql`
  ${COMMENT_DETAILS_FIELDS}
  subscription PostCommentPublished($postId: Int!) {
    postCommentPublished(postId: $postId) {
      ...commentDetailsFields
    }
  }
`;

/** Adds other members' comments to the open thread. */
export function usePostCommentPublishedSubscription({ postId }: { postId: number }) {
  const { data, loading, error } = useSubscription(POST_COMMENT_PUBLISHED, {
    variables: { postId },
    onData: ({ client, data: event }) => {
      const comment = event.data?.postCommentPublished;
      if (comment) updateThread(client.cache, comment);
    },
  });
  return { data, loading, error };
}

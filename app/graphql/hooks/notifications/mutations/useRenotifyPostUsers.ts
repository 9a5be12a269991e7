/*
 * Offers a mutation with its variables already bound, so that a button can call the returned
 * function without arguments.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { RenotifyPostUsersMutation, RenotifyPostUsersMutationVariables } from '__generated__/operations';

export const RENOTIFY_POST_USERS: TypedDocumentNode<
  RenotifyPostUsersMutation,
  RenotifyPostUsersMutationVariables
> = gql`
  mutation RenotifyPostUsers($postId: Int!, $commentId: Int) {
    renotifyPostUsers(postId: $postId, commentId: $commentId)
  }
`;

/** Notifies everybody again who hasn't read the post or comment. */
export function useRenotifyPostUsers({ postId, commentId }: { postId: number; commentId?: number | null }) {
  // A null or missing `commentId` is valid, as the mutation declares it optional. Loading and
  // error state aren't returned, so callers learn of a failure from the function's promise.
  const [renotifyPostUsers] = useMutation(RENOTIFY_POST_USERS, { variables: { postId, commentId } });
  return { renotifyPostUsers };
}

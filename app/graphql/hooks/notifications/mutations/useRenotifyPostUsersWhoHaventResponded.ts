/*
 * Binds a post to a mutation that reminds those who still owe it a response, and returns the
 * function that sends it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  RenotifyPostUsersWhoHaventRespondedMutation,
  RenotifyPostUsersWhoHaventRespondedMutationVariables,
} from '__generated__/operations';

export const RENOTIFY_POST_USERS_WHO_HAVENT_RESPONDED: TypedDocumentNode<
  RenotifyPostUsersWhoHaventRespondedMutation,
  RenotifyPostUsersWhoHaventRespondedMutationVariables
> = gql`
  mutation RenotifyPostUsersWhoHaventResponded($postId: Int!) {
    renotifyPostUsersWhoHaventResponded(postId: $postId)
  }
`;

/** Notifies everybody again who hasn't responded to the post. */
export function useRenotifyPostUsersWhoHaventResponded({ postId }: { postId: number }) {
  // The post is taken from the latest render, not from the call. Nothing is sent until the
  // function is called, and its promise is the only sign of success or failure that callers get.
  const [renotifyPostUsersWhoHaventResponded] = useMutation(RENOTIFY_POST_USERS_WHO_HAVENT_RESPONDED, {
    variables: { postId },
  });
  return { renotifyPostUsersWhoHaventResponded };
}

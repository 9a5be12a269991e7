/*
 * Binds a post and one response value to a mutation, so that the members behind that response can
 * be notified again with a call without arguments.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  RenotifyViewerInputUsersMutation,
  RenotifyViewerInputUsersMutationVariables,
} from '__generated__/operations';

export const RENOTIFY_VIEWER_INPUT_USERS: TypedDocumentNode<
  RenotifyViewerInputUsersMutation,
  RenotifyViewerInputUsersMutationVariables
> = gql`
  mutation RenotifyViewerInputUsers($postId: Int!, $viewerInputValue: String!) {
    renotifyViewerInputUsers(postId: $postId, viewerInputValue: $viewerInputValue)
  }
`;

/** Notifies everybody again who gave a certain response to the post. */
export function useRenotifyViewerInputUsers({
  postId,
  viewerInputValue,
}: {
  postId: number;
  viewerInputValue: string;
}) {
  // Both variables are required by the mutation. They follow the hook's arguments, so after a
  // render with another `viewerInputValue` the returned function addresses the members who gave
  // that response.
  const [renotifyViewerInputUsers] = useMutation(RENOTIFY_VIEWER_INPUT_USERS, {
    variables: { postId, viewerInputValue },
  });
  return { renotifyViewerInputUsers };
}

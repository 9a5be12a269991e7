import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  NotifyUserIsOnlineMutation,
  NotifyUserIsOnlineMutationVariables,
} from '__generated__/operations';

export const NOTIFY_USER_IS_ONLINE: TypedDocumentNode<
  NotifyUserIsOnlineMutation,
  NotifyUserIsOnlineMutationVariables
> = gql`
  mutation NotifyUserIsOnline {
    notifyUserIsOnline
  }
`;

/** Tells the server that the member is active, over the socket that is already open. */
export function useNotifyUserIsOnline() {
  const [notifyUserIsOnline] = useMutation(NOTIFY_USER_IS_ONLINE, {
    context: { useWS: true, changesNothing: true },
  });
  return { notifyUserIsOnline };
}

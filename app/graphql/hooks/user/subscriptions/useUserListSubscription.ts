import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  UserListSubscriptionSubscription,
  UserListSubscriptionSubscriptionVariables,
} from '__generated__/operations';
import { useReconnection } from 'app/graphql/client/reconnection';
import { useSignalFlag } from 'app/graphql/client/useSignalFlag';

export const USER_LIST_SUBSCRIPTION: TypedDocumentNode<
  UserListSubscriptionSubscription,
  UserListSubscriptionSubscriptionVariables
> = gql`
  subscription UserListSubscription($roomId: Int!) {
    userListSubscription(roomId: $roomId)
  }
`;

/** Tells the members page that its list is out of date. */
export function useUserListSubscription({ roomId }: { roomId: number | string }) {
  const [userListHasChanged, raise] = useSignalFlag();
  useSubscription(USER_LIST_SUBSCRIPTION, {
    variables: { roomId: Number.parseInt(String(roomId), 10) },
    onData: ({ data }) => {
      if (data.data?.userListSubscription) raise();
    },
  });
  useReconnection(raise);
  return { userListHasChanged };
}

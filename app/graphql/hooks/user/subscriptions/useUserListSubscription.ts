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

interface Options {
  roomId: number | string;
  /** Hears nothing, such as of a room that the member may not see. */
  skip?: boolean;
}

/** Tells a room's page that who belongs to the room has changed. */
export function useUserListSubscription({ roomId, skip }: Options) {
  const [userListHasChanged, raise] = useSignalFlag();
  useSubscription(USER_LIST_SUBSCRIPTION, {
    variables: { roomId: Number.parseInt(String(roomId), 10) },
    skip,
    onData: ({ data }) => {
      if (data.data?.userListSubscription) raise();
    },
  });
  useReconnection(raise);
  return { userListHasChanged };
}

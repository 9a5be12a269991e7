/*
 * Turns a server event into a flag that tells a mounted list to refetch. The event brings no
 * notifications itself.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  NotificationListHasBeenReadSubscription,
  NotificationListHasBeenReadSubscriptionVariables,
} from '__generated__/operations';
import { useUpdateRefetchState } from 'app/graphql/hooks/posts/subscriptions/useUpdateRefetchState';

export const NOTIFICATION_LIST_HAS_BEEN_READ: TypedDocumentNode<
  NotificationListHasBeenReadSubscription,
  NotificationListHasBeenReadSubscriptionVariables
> = gql`
  subscription NotificationListHasBeenRead {
    notificationListHasBeenRead
  }
`;

/** Whether the member has just read notifications, on this or another device. */
export function useNotificationListHasBeenRead() {
  // The event is a signal and not data to keep, so it isn't written to the Apollo cache.
  const { data } = useSubscription(NOTIFICATION_LIST_HAS_BEEN_READ, { fetchPolicy: 'no-cache' });
  // The key is the name of the field in the subscription above, so the two have to be changed
  // together.
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'notificationListHasBeenRead' });
  return { notificationListHasBeenRead: shouldRefetch };
}

/*
 * Signals that the notification list has grown, by passing the subscription's latest event through
 * `useUpdateRefetchState`. The caller has to refetch the list.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  NotificationListHasNewPostSubscription,
  NotificationListHasNewPostSubscriptionVariables,
} from '__generated__/operations';
import { useUpdateRefetchState } from 'app/graphql/hooks/posts/subscriptions/useUpdateRefetchState';

export const NOTIFICATION_LIST_HAS_NEW_POST: TypedDocumentNode<
  NotificationListHasNewPostSubscription,
  NotificationListHasNewPostSubscriptionVariables
> = gql`
  subscription NotificationListHasNewPost {
    notificationListHasNewPost
  }
`;

/** Whether a notification has just been added. */
export function useNotificationListHasNewPost() {
  // Without the cache, the hook's `data` comes straight from the event, and no stored value is
  // left behind for other queries to read.
  const { data } = useSubscription(NOTIFICATION_LIST_HAS_NEW_POST, { fetchPolicy: 'no-cache' });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'notificationListHasNewPost' });
  return { notificationListHasNewPost: shouldRefetch };
}

/*
 * Declares a subscription by user id whose events carry just a type, a timestamp and an id, so a
 * subscriber that needs more has to fetch it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UserOnlineNotificationSubscription,
  UserOnlineNotificationSubscriptionVariables,
} from '__generated__/operations';

export const USER_ONLINE_NOTIFICATION: TypedDocumentNode<
  UserOnlineNotificationSubscription,
  UserOnlineNotificationSubscriptionVariables
> = gql`
  subscription UserOnlineNotification($userId: Int!) {
    userOnlineNotification(userId: $userId) {
      type
      timestamp
      id
    }
  }
`;

/*
 * Defines the subscription that names the room and action whose count has changed; it carries no
 * count, so the receiver has to query it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnreadPostCountUpdateSubscription,
  UnreadPostCountUpdateSubscriptionVariables,
} from '__generated__/operations';

export const UNREAD_POST_COUNT_UPDATE_SUBSCRIPTION: TypedDocumentNode<
  UnreadPostCountUpdateSubscription,
  UnreadPostCountUpdateSubscriptionVariables
> = gql`
  subscription UnreadPostCountUpdate {
    unreadPostCountUpdate {
      action
      roomId
    }
  }
`;

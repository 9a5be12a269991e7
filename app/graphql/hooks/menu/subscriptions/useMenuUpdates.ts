import { gql, type TypedDocumentNode } from '@apollo/client';
import type { MenuUpdatesSubscription, MenuUpdatesSubscriptionVariables } from '__generated__/operations';

/** Each event means that the menu has to be refetched. */
export const USE_MENU_UPDATES_SUBSCRIPTION: TypedDocumentNode<
  MenuUpdatesSubscription,
  MenuUpdatesSubscriptionVariables
> = gql`
  subscription MenuUpdates($userId: Int!) {
    menuUpdates(userId: $userId)
  }
`;

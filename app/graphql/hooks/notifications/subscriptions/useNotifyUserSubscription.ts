/*
 * Passes each message that the server pushes to `notifyBrowser`, without keeping it in React
 * state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type { NotifyUserSubscription, NotifyUserSubscriptionVariables } from '__generated__/operations';
import { useNotifyBrowser } from 'app/_helpers/hooks/useNotifyBrowser';

export const NOTIFY_USER_SUBSCRIPTION: TypedDocumentNode<
  NotifyUserSubscription,
  NotifyUserSubscriptionVariables
> = gql`
  subscription NotifyUser {
    notifyUser {
      title
      body
      iconUrl
      route
    }
  }
`;

/** Shows messages of the server to the member at once. */
export function useNotifyUserSubscription() {
  const { notifyBrowser } = useNotifyBrowser();
  // Messages are handled in `onData` alone. With `ignoreResults`, they don't render the component
  // that uses this hook again.
  useSubscription(NOTIFY_USER_SUBSCRIPTION, {
    ignoreResults: true,
    onData: ({ data }) => {
      // A result can carry errors instead of data, and then there is nothing to show.
      if (data.data) void notifyBrowser(data.data.notifyUser);
    },
  });
}

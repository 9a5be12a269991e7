import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getOperationAST } from 'graphql';
import { useReconnection } from './reconnection';

/** What is being asked for again, so that a thousand components that show the same ask once. */
const underway = new Set<string>();

/** Asks again for what the screen shows when live events were lost. The screen stays as it is meanwhile. */
export function useCatchUp<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  const client = useApolloClient();
  useReconnection(() => {
    const key = JSON.stringify([getOperationAST(query)?.name?.value, variables]);
    if (underway.has(key)) return;
    underway.add(key);
    // A failure leaves what is shown; the next event or visit mends it.
    void client
      .query({ query, variables, fetchPolicy: 'network-only' })
      .catch(() => undefined)
      .finally(() => underway.delete(key));
  });
}

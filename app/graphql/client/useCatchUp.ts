import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getOperationAST } from 'graphql';
import { useReconnection } from './reconnection';
import { renew } from './renew';

/** What the present reconnection has asked for, so that a thousand components that show the same ask once. */
const asked = new Set<string>();

/** Asks again for what the screen shows when live events were lost. The screen stays as it is meanwhile. */
export function useCatchUp<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  const client = useApolloClient();
  useReconnection(() => {
    const key = JSON.stringify([getOperationAST(query)?.name?.value, variables]);
    if (asked.has(key)) return;
    asked.add(key);
    queueMicrotask(() => asked.delete(key));
    void renew(client, { query, variables });
  });
}

import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getOperationAST } from 'graphql';
import { useReconnection } from './reconnection';
import { refetchQuietly } from './refetchQuietly';

/**
 * Queries that were refetched after the current reconnection, so that a thousand components with the same query send
 * one request.
 */
const asked = new Set<string>();

/** Refetches what is on screen after live events were missed, without a loading state. */
export function useRefetchOnReconnection<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  const client = useApolloClient();
  useReconnection(() => {
    const key = JSON.stringify([getOperationAST(query)?.name?.value, variables]);
    if (asked.has(key)) return;
    asked.add(key);
    queueMicrotask(() => asked.delete(key));
    void refetchQuietly(client, { query, variables });
  });
}

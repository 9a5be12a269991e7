import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { atCursor } from './pagedList';

/**
 * Brings in what is new without taking away the pages that the member has scrolled through. Nobody has asked for it,
 * so a failure stays quiet and answers nothing; whatever asks for the list next mends it.
 */
export function refreshList<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  firstPage: NoInfer<Variables>,
) {
  const variables = atCursor(firstPage, null);
  return client
    .query({ query, variables, fetchPolicy: 'network-only' } as ApolloClient.QueryOptions<Data, Variables>)
    .then(
      ({ data }) => data,
      () => undefined,
    );
}

import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { REFRESH } from './pagedList';
import { refetchQuietly } from './refetchQuietly';

/** Refetches the first page of a list, and keeps the pages that the member has scrolled through. */
export function refreshList<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  firstPage: NoInfer<Variables>,
) {
  return refetchQuietly(client, { query, variables: firstPage, context: { [REFRESH]: true } });
}

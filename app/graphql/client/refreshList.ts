import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { fetchPage } from './fetchPage';
import { REFRESH } from './pagedList';
import { RETRY_UNTIL_SUCCESS } from './retryLink';

/**
 * Refetches the first page of a list, and keeps the pages that the member has scrolled through. Resolves to that page
 * alone, or to undefined if the server rejects the request.
 */
export function refreshList<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  firstPage: NoInfer<Variables>,
) {
  const context = { [REFRESH]: true, ...RETRY_UNTIL_SUCCESS };
  return fetchPage(client, { query, variables: firstPage, context }).catch(() => undefined);
}

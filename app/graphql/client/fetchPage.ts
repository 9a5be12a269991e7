import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

interface Page<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  context?: Record<string, unknown>;
}

/**
 * Fetches a further page and merges it into its list. Doesn't read the list with the page's own variables: the cache
 * would keep a copy of the whole list for each page.
 */
export async function fetchPage<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  page: Page<Data, Variables>,
) {
  const question = { ...page, fetchPolicy: 'no-cache' } as ApolloClient.QueryOptions<Data, Variables>;
  const { data } = await client.query(question);
  if (data)
    client.writeQuery({ query: page.query, variables: page.variables as Variables, data: data as Data });
}

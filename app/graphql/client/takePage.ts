import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

interface Page<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  context?: Record<string, unknown>;
}

/**
 * Asks for a further page and puts it into its list. The list is only ever read as what asks for its first page: the
 * cache keeps all that it has read for each set of variables, and every page has its own.
 */
export async function takePage<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  page: Page<Data, Variables>,
) {
  const question = { ...page, fetchPolicy: 'no-cache' } as ApolloClient.QueryOptions<Data, Variables>;
  const { data } = await client.query(question);
  if (data)
    client.writeQuery({ query: page.query, variables: page.variables as Variables, data: data as Data });
}

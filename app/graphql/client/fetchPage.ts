import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { REFRESH } from './pagedList';

interface Page<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  context?: Record<string, unknown>;
}

/**
 * Fetches a page, merges it into its list and returns it. Doesn't read the list with the page's own variables: the
 * cache would keep a copy of the whole list for each page.
 */
export async function fetchPage<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  page: Page<Data, Variables>,
) {
  const options = { ...page, fetchPolicy: 'no-cache' } as ApolloClient.QueryOptions<Data, Variables>;
  const { data } = await client.query(options);
  const { query, variables, context } = page;
  const extensions = { [REFRESH]: context?.[REFRESH] };
  if (data) client.writeQuery({ query, variables: variables as Variables, data: data as Data, extensions });
  return data as Data | undefined;
}

import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { RETRY_UNTIL_SUCCESS } from './retryLink';

interface Question<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables?: NoInfer<Variables>;
  context?: Record<string, unknown>;
}

/**
 * Refetches what is already on screen, with retries until it succeeds. If the server rejects the request, the screen
 * stays as it is, and this resolves to undefined.
 */
export function refetchQuietly<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { context, ...question }: Question<Data, Variables>,
) {
  const options = {
    ...question,
    fetchPolicy: 'network-only',
    context: { ...context, ...RETRY_UNTIL_SUCCESS },
  };
  return client.query(options as ApolloClient.QueryOptions<Data, Variables>).then(
    ({ data }) => data,
    () => undefined,
  );
}

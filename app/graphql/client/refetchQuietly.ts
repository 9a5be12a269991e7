import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { RETRY_UNTIL_SUCCESS } from './retryLink';

interface Options<Data, Variables> {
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
  { context, ...request }: Options<Data, Variables>,
) {
  const options = {
    ...request,
    fetchPolicy: 'network-only',
    context: { ...context, ...RETRY_UNTIL_SUCCESS },
  };
  return client.query(options as ApolloClient.QueryOptions<Data, Variables>).then(
    ({ data }) => data,
    () => undefined,
  );
}

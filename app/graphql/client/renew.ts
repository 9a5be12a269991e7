import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { UNTIL_ANSWERED } from './lostAnswers';

interface Question<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables?: NoInfer<Variables>;
  context?: Record<string, unknown>;
}

/**
 * Asks the server again for what the member already sees, until it answers. Nobody has asked for it, so a refusal leaves
 * everything as it is and answers nothing.
 */
export function renew<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { context, ...question }: Question<Data, Variables>,
) {
  const options = {
    ...question,
    fetchPolicy: 'network-only',
    context: { ...context, ...UNTIL_ANSWERED },
  };
  return client.query(options as ApolloClient.QueryOptions<Data, Variables>).then(
    ({ data }) => data,
    () => undefined,
  );
}

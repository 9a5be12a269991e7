import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import type { ListCursorInput } from '__generated__/operations';

/**
 * Brings in what is new without taking away the pages that the member has scrolled through. Nobody has asked for it,
 * so a failure stays quiet and answers nothing; whatever asks for the list next mends it.
 */
export function refreshList<Data, Input extends { cursor?: ListCursorInput | null }>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, { input: Input }>,
  firstPage: NoInfer<Input>,
) {
  const variables = { input: { ...firstPage, cursor: null } };
  return client.query({ query, variables, fetchPolicy: 'network-only' }).then(
    ({ data }) => data,
    () => undefined,
  );
}

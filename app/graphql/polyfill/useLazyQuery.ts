import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery as useClientLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';

/**
 * Runs a query on demand. Each call resolves to its own response, so a search that runs while the member types has to
 * ignore responses of earlier calls.
 */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options?: useClientLazyQuery.Options<Data, Variables>,
) {
  const [execute, result] = useClientLazyQuery(query, options as useClientLazyQuery.Options<Data, Variables>);
  const queryLazily = useCallback(
    async (...call: Parameters<typeof execute>) => {
      const { data, error } = await execute(...call).retain();
      if (data === undefined) throw error;
      return data as Data;
    },
    [execute],
  );
  return [queryLazily, result] as const;
}

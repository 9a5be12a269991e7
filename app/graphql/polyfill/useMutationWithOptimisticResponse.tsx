import {
  type ApolloClient,
  CombinedGraphQLErrors,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useCallback } from 'react';

const REVERTED = 'Your changes have been reverted.';

/** The message for an optimistic update that was rolled back. */
export function describeReverted(error: unknown) {
  const field = CombinedGraphQLErrors.is(error) ? error.errors[0]?.path?.[0] : undefined;
  return field ? `An error occurred when trying to "${field}".\n${REVERTED}` : REVERTED;
}

/**
 * Runs a mutation with an optimistic update. If it fails, the cache is rolled back and a toast says so. The promise
 * never rejects: a result without `data` means failure. Mutations with the same `turn` are sent one after another, so
 * that the last one wins. By default the variables are the `turn`, which also puts a like and its removal in order.
 */
export function useMutationWithOptimisticResponse<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options: useMutation.Options<Data, Variables> = {},
) {
  const { enqueueError } = useErrorSnackbar();
  const [mutate, state] = useMutation<Data, Variables>(mutation, {
    ...options,
    onError: (error) => enqueueError(describeReverted(error)),
  });
  const mutateSafely = useCallback(
    (change: useMutation.MutationFunctionOptions<Data, Variables> & { variables: Variables }) => {
      const context = { queue: JSON.stringify(change.variables), ...change.context };
      return mutate({ ...change, context }).catch(
        (error): ApolloClient.MutateResult<Data> => ({ data: undefined, error }),
      );
    },
    [mutate],
  );
  return [mutateSafely, state] as const;
}

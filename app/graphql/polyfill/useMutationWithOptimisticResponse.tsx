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

/** Tells that what showed already has been taken back. */
export function describeReverted(error: unknown) {
  const field = CombinedGraphQLErrors.is(error) ? error.errors[0]?.path?.[0] : undefined;
  return field ? `An error occurred when trying to "${field}".\n${REVERTED}` : REVERTED;
}

/**
 * Runs a mutation whose effect shows before the server has answered. When the server refuses, the cache goes back to
 * what it was and a toast says so. The mutate promise never rejects: no `data` in its outcome means failure.
 * Whoever changes the same thing again before that has the last word: one change follows the other. A like and its
 * withdrawal have the same variables, which tells that they belong together; others name their `turn`.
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
      const context = { turn: JSON.stringify(change.variables), ...change.context };
      return mutate({ ...change, context }).catch(
        (error): ApolloClient.MutateResult<Data> => ({ data: undefined, error }),
      );
    },
    [mutate],
  );
  return [mutateSafely, state] as const;
}

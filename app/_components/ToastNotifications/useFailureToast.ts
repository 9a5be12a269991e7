import { useCallback } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** Hands a mutation's promise on as it is; should it fail, a toast says why. */
export function useFailureToast() {
  const { enqueueError } = useErrorSnackbar();
  return useCallback(
    <Result>(mutation: Promise<Result>) => {
      mutation.catch((error: Error) => enqueueError(error.message));
      return mutation;
    },
    [enqueueError],
  );
}

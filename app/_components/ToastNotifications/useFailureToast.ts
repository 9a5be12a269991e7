import { useCallback } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** Returns a mutation's promise unchanged, and shows a toast if it rejects. */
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

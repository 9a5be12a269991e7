import { useEffect } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** Shows a toast for each new error of a query. */
export function useErrorToast(error: { message: string } | undefined) {
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => {
    if (error) enqueueError(error.message);
  }, [error, enqueueError]);
}

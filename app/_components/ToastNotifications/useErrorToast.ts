import { useEffect } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** Tells each new failure of a query that runs by itself. */
export function useErrorToast(error: { message: string } | undefined) {
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => {
    if (error) enqueueError(error.message);
  }, [error, enqueueError]);
}

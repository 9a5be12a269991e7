import { CombinedGraphQLErrors } from '@apollo/client';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { routes } from 'app/_helpers/router/routes';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';

/**
 * Goes home and shows a toast if the server refuses to show the page. With `replace`, Back doesn't return to it.
 * After a network error, the page stays and retries.
 */
export function useLeaveOnFailure(error: unknown, { replace = false } = {}) {
  const navigate = useNavigate();
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => {
    if (!CombinedGraphQLErrors.is(error)) return;
    enqueueError(error.message);
    void navigate(routes.home, { replace });
  }, [error, enqueueError, navigate, replace]);
}

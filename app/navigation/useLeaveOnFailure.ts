import { CombinedGraphQLErrors } from '@apollo/client';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { routes } from 'app/_helpers/router/routes';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';

/**
 * What the server doesn't show to the member leads home, with the reason in a toast. With `replace`, Back doesn't return
 * to it. Where the server can't be reached, the page stays and waits for it.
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

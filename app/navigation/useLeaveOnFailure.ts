import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { routes } from 'app/_helpers/router/routes';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';

/** What can't be shown at all leads home, with the reason in a toast. With `replace`, Back doesn't return to it. */
export function useLeaveOnFailure(error: { message: string } | undefined, { replace = false } = {}) {
  const navigate = useNavigate();
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => {
    if (!error) return;
    enqueueError(error.message);
    void navigate(routes.home, { replace });
  }, [error, enqueueError, navigate, replace]);
}

/*
 * Reports an unknown URL and redirects home. The message is built during render, from the location
 * before the redirect, and `replace` drops the unknown URL from the history, so Back doesn't
 * return to it.
 */
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { routes } from 'app/_helpers/router/routes';
import { useEffect } from 'react';
import { Navigate, useLocation } from 'react-router';

/** Shows that the URL is unknown, and navigates to the home page. */
export function RouteNotFoundToastMessage({ errorMessage }: { errorMessage?: string }) {
  const { pathname, search } = useLocation();
  const { enqueueError } = useErrorSnackbar();
  const message = errorMessage ?? `Route not found: "${pathname}${search}." Redirected home.`;
  useEffect(() => {
    enqueueError(message);
  }, [enqueueError, message]);
  return <Navigate replace to={routes.home} />;
}

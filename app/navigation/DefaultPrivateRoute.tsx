import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Loader } from 'app/_components/elements/NewLoader';
import { preloadable } from 'app/_helpers/preloadable';
import { isLoginRoute } from 'app/_helpers/router/loginRoutes';
import { routes } from 'app/_helpers/router/routes';
import { useMenuPluginsSettings } from 'app/graphql/hooks/menu/query/useMenuPluginsSettings';
import { isNative } from 'app/native/isNative';
import { matchPath, Navigate, useLocation } from 'react-router';
import { RouteNotFoundToastMessage } from './RouteNotFoundToastMessage';

const PluginView = preloadable(() => import('./PluginView'));

/** Serves the addresses that administrators have given to outside pages; any other leads nowhere. */
export function DefaultPrivateRoute() {
  const { pathname } = useLocation();
  return <PluginRoute key={pathname} pathname={pathname} />;
}

function PluginRoute({ pathname }: { pathname: string }) {
  const { loading, error, data, refetch } = useMenuPluginsSettings();
  const link = data ? data.find(({ href }) => href && matchPath(href, pathname)) : undefined;
  if (!link && loading) return <Loader size={100} />;
  if (!link && error) return <FailedLoad error={error} onRetry={refetch} />;
  // Back from the first page leads to a form of the sign-in page, and members keep its address as a bookmark.
  if (!link && isLoginRoute(pathname)) return <Navigate replace to={routes.home} />;
  if (!link) return <RouteNotFoundToastMessage />;
  if (link.desktopOnly && isNative())
    return (
      <RouteNotFoundToastMessage errorMessage="Plugin available only in desktop version. Redirecting /home" />
    );
  if (!link.isExternalLink)
    return <RouteNotFoundToastMessage errorMessage="Route not accessible. Redirecting /home..." />;
  return <PluginView key={link.id} pluginSettings={link} />;
}

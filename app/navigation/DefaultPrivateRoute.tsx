import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Loader } from 'app/_components/elements/NewLoader';
import { preloadable } from 'app/_helpers/preloadable';
import { useMenuPluginsSettings } from 'app/graphql/hooks/menu/query/useMenuPluginsSettings';
import { isNative } from 'app/native/isNative';
import { matchPath, useLocation } from 'react-router';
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
  if (!link) return <RouteNotFoundToastMessage />;
  if (link.desktopOnly && isNative())
    return (
      <RouteNotFoundToastMessage errorMessage="Plugin available only in desktop version. Redirecting /home" />
    );
  if (!link.isExternalLink)
    return <RouteNotFoundToastMessage errorMessage="Route not accessible. Redirecting /home..." />;
  return <PluginView key={link.id} pluginSettings={link} />;
}

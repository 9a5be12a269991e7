import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Loader } from 'app/_components/elements/NewLoader';
import { preloadable } from 'app/_helpers/preloadable';
import { isLoginRoute } from 'app/_helpers/router/loginRoutes';
import { routes } from 'app/_helpers/router/routes';
import { toAppPath } from 'app/_helpers/toAppPath';
import { useMenuPluginsSettings } from 'app/graphql/hooks/menu/query/useMenuPluginsSettings';
import { isNative } from 'app/native/isNative';
import { IN_PLACE } from 'app/plugins/zFrame/useZFrameChangeHash';
import { useEffect, useState } from 'react';
import { matchPath, Navigate, useLocation } from 'react-router';
import { RouteNotFoundToastMessage } from './RouteNotFoundToastMessage';

const PluginView = preloadable(() => import('./PluginView'));

/** Handles the paths that administrators have assigned to external pages. Other paths show an error. */
export function DefaultPrivateRoute() {
  const { pathname } = useLocation();
  return <PluginRoute key={pathname} pathname={pathname} />;
}

function PluginRoute({ pathname }: { pathname: string }) {
  const { loading, error, data, refetch } = useMenuPluginsSettings();
  const opening = useOpening(refetch);
  // In the URL, spaces, accents and non-Latin letters are encoded.
  const link = data
    ? data.find(({ href }) => href && matchPath(toAppPath(href) ?? href, pathname))
    : undefined;
  if (loading) return <Loader size={100} />;
  if (!link && error) return <FailedLoad error={error} onRetry={refetch} />;
  // Back from the first page leads to a sign-in URL, which members also have as a bookmark.
  if (!link && isLoginRoute(pathname)) return <Navigate replace to={routes.home} />;
  if (!link) return <RouteNotFoundToastMessage />;
  if (link.desktopOnly && isNative())
    return (
      <RouteNotFoundToastMessage errorMessage="Plugin available only in desktop version. Redirecting /home" />
    );
  if (!link.isExternalLink)
    return <RouteNotFoundToastMessage errorMessage="Route not accessible. Redirecting /home..." />;
  return <PluginView key={link.id} opening={opening} pluginSettings={link} />;
}

/** Returns a new value for each visit, once the server has returned the link's current settings. */
function useOpening(refetchSettings: () => Promise<unknown>) {
  const { key, state } = useLocation();
  const [opening, setOpening] = useState(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each visit
  useEffect(() => {
    if (state === IN_PLACE || key === opening) return;
    const open = () => setOpening(key);
    refetchSettings().then(open, open);
  }, [key]);
  return opening;
}

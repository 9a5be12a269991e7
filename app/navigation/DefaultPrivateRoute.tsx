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

/** Serves the addresses that administrators have given to outside pages; any other leads nowhere. */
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
  // Back from the first page leads to a form of the sign-in page, and members keep its address as a bookmark.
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

/** Another value each time that the member comes here, once the server has said what the link is by now. */
function useOpening(askAgain: () => Promise<unknown>) {
  const { key, state } = useLocation();
  const [opening, setOpening] = useState(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time
  useEffect(() => {
    if (state === IN_PLACE || key === opening) return;
    const open = () => setOpening(key);
    askAgain().then(open, open);
  }, [key]);
  return opening;
}

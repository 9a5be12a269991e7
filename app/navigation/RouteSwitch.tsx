import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { reloadForCode } from 'app/_helpers/preloadable';
import { type ReactNode, Suspense } from 'react';
import { generatePath, matchPath, Navigate, useLocation } from 'react-router';
import { RouteParamsContext } from './routeParams';

export interface RouteEntry {
  /** The first path that matches provides the route parameters. */
  paths: readonly string[];
  /** Matches only the whole path, not its subpaths. */
  exact?: boolean;
  page?: ReactNode;
  /** Redirects to this route, with the parameters of the same names. */
  redirectTo?: string;
}

interface RouteSwitchProps {
  entries: readonly RouteEntry[];
  fallback: ReactNode;
}

/** The drawer may contain unsaved input. */
const isDrawerOpen = () => document.querySelector('#right-drawer:not([inert])') !== null;

/** Shows the page of the first entry that matches the URL. */
export function RouteSwitch({ entries, fallback }: RouteSwitchProps) {
  const { pathname, search } = useLocation();
  const { entry, params } = findEntry(entries, pathname);
  if (entry?.redirectTo)
    return <Navigate replace to={{ pathname: generatePath(entry.redirectTo, params), search }} />;
  return (
    <ErrorBoundary
      resetKey={pathname}
      onError={(_hasFailed, error) => isDrawerOpen() || reloadForCode(error)}
    >
      <Suspense fallback={<Loader />}>
        <RouteParamsContext value={params}>{entry ? entry.page : fallback}</RouteParamsContext>
      </Suspense>
    </ErrorBoundary>
  );
}

function findEntry(entries: readonly RouteEntry[], pathname: string) {
  for (const entry of entries) {
    const end = entry.exact ?? false;
    const match = entry.paths.map((path) => matchPath({ path, end }, pathname)).find(Boolean);
    if (match) return { entry, params: match.params };
  }
  return { params: {} };
}

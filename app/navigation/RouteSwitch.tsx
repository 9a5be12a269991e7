import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { type ReactNode, Suspense } from 'react';
import { generatePath, matchPath, Navigate, useLocation } from 'react-router';
import { RouteParamsContext } from './routeParams';

export interface RouteEntry {
  /** The first that fits gives the page its parameters. */
  paths: readonly string[];
  /** Only the path itself, not what continues it after a slash. */
  exact?: boolean;
  page?: ReactNode;
  /** Goes on to this route instead, which takes over the parameters of the same names. */
  redirectTo?: string;
}

interface RouteSwitchProps {
  entries: readonly RouteEntry[];
  fallback: ReactNode;
}

/** Shows the page of the first entry that fits the address. */
export function RouteSwitch({ entries, fallback }: RouteSwitchProps) {
  const { pathname, search } = useLocation();
  for (const { paths, exact = false, page, redirectTo } of entries) {
    const match = paths.map((path) => matchPath({ path, end: exact }, pathname)).find(Boolean);
    if (!match) continue;
    if (redirectTo)
      return <Navigate replace to={{ pathname: generatePath(redirectTo, match.params), search }} />;
    return (
      <ErrorBoundary resetKey={pathname}>
        <Suspense fallback={<Loader />}>
          <RouteParamsContext value={match.params}>{page}</RouteParamsContext>
        </Suspense>
      </ErrorBoundary>
    );
  }
  return fallback;
}

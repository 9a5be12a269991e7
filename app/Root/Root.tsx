import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { takeStartPath } from 'app/_helpers/auth/goToLogout';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { preloadable, reloadForCode } from 'app/_helpers/preloadable';
import { appRouter } from 'app/_helpers/router/appRouter';
import { watchFirstPage } from 'app/_helpers/router/leaveBlockers';
import { routes } from 'app/_helpers/router/routes';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { withSettingsAsyncProvider } from 'app/graphql/hooks/settings/SettingsProvider';
import { DownloadOverlay } from 'app/native/DownloadOverlay';
import { isNative } from 'app/native/isNative';
import { memo, type ReactNode, Suspense } from 'react';
import { createBrowserRouter, createMemoryRouter, RouterProvider, useLocation } from 'react-router';
import { GlobalStyle } from './GlobalStyle';
import { InnerProviders, withOuterProviders } from './providers';
import { App, AppShell, ClientProvider } from './signedInParts';

const Logout = preloadable(() => import('app/navigation/Logout'));
const LoginView = preloadable(() => import('app/_views/LoginView'));

watchFirstPage();
// The phone app runs from a local file without URLs, so it keeps its history in memory.
const everyPath = [{ path: '*', element: <Application /> }];
const router = isNative()
  ? createMemoryRouter(everyPath, { initialEntries: [takeStartPath()] })
  : createBrowserRouter(everyPath);
appRouter.current = router;

function Root() {
  return (
    <>
      <GlobalStyle />
      <title>{useAppSettings().app_name}</title>
      {/* Without transitions, a click shows the new page's loader at once. */}
      <RouterProvider router={router} useTransitions={false} />
    </>
  );
}

/** Everything inside the router. Unmounts all of a member's application when another one signs in. */
function Application() {
  const { isLoggedIn } = useRootContext();
  return (
    <ErrorBoundary showReloadButton onError={(_hasFailed, error) => reloadForCode(error)}>
      <Suspense fallback={<Loader />}>
        {isLoggedIn ? (
          <ClientProvider>
            <Surroundings>
              <SignedIn />
            </Surroundings>
          </ClientProvider>
        ) : (
          <Surroundings>
            <LoginView />
          </Surroundings>
        )}
      </Suspense>
    </ErrorBoundary>
  );
}

/** Signing out has its own page without the app shell. */
function SignedIn() {
  return useLocation().pathname === routes.logout ? <Logout /> : app;
}

/** One element for every URL, so that a page change doesn't render everything around it. */
const app = (
  <App>
    <AppShell />
  </App>
);

/** Outside the application, since the offer of the phone app can appear on any first screen. */
function Surroundings({ children }: { children: ReactNode }) {
  return (
    <InnerProviders>
      <DownloadOverlay />
      {children}
    </InnerProviders>
  );
}

export default memo(withSettingsAsyncProvider(withOuterProviders(Root)));

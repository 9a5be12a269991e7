import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { takeStartPath } from 'app/_helpers/auth/goToLogout';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { preloadable, reloadForCode } from 'app/_helpers/preloadable';
import { appRouter } from 'app/_helpers/router/appRouter';
import { watchFirstPage } from 'app/_helpers/router/leavingPrompts';
import { routes } from 'app/_helpers/router/routes';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { withSettingsAsyncProvider } from 'app/graphql/hooks/settings/SettingsProvider';
import { DownloadOverlay } from 'app/native/DownloadOverlay';
import { isNative } from 'app/native/isNative';
import { memo, type ReactNode, Suspense } from 'react';
import { createBrowserRouter, createMemoryRouter, RouterProvider, useLocation } from 'react-router';
import { GlobalStyle } from './GlobalStyle';
import { InnerProviders, withOuterProviders } from './providers';
import { App, ClientProvider, Frame } from './signedInParts';

const Logout = preloadable(() => import('app/navigation/Logout'));
const LoginView = preloadable(() => import('app/_views/LoginView'));

watchFirstPage();
// The phone's web content has no addresses of its own, so there the history lives in memory.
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
      {/* A click shows at once that another page is on its way. */}
      <RouterProvider router={router} useTransitions={false} />
    </>
  );
}

/** What stands inside the router. Nothing of one member's application is left when the next one signs in. */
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

/** Signing out is a page of its own, without the frame. */
function SignedIn() {
  return useLocation().pathname === routes.logout ? <Logout /> : app;
}

/** One element for every address, so that a page that opens doesn't draw everything around it anew. */
const app = (
  <App>
    <Frame />
  </App>
);

/** The invitation to the phone's app comes with whichever screen is first. */
function Surroundings({ children }: { children: ReactNode }) {
  return (
    <InnerProviders>
      <DownloadOverlay />
      {children}
    </InnerProviders>
  );
}

export default memo(withSettingsAsyncProvider(withOuterProviders(Root)));

import { ApolloProvider } from '@apollo/client/react';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { GlobalError } from 'app/_components/elements/Error/GlobalError';
import { Loader } from 'app/_components/elements/NewLoader';
import { ModalProvider } from 'app/_components/Modals/ModalContext';
import { SnackbarProvider } from 'app/_components/ToastNotifications';
import { takeStartPath } from 'app/_helpers/auth/goToLogout';
import { getClient } from 'app/graphql/client';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { withSettingsAsyncProvider } from 'app/graphql/hooks/settings/SettingsProvider';
import { DownloadOverlay } from 'app/native/DownloadOverlay';
import { isNative } from 'app/native/isNative';
import { NativeContextProvider } from 'app/native/NativeContextProvider';
import { appRouter } from 'app/navigation/appRouter';
import { routes } from 'app/navigation/routes';
import { withDarkMode } from 'app/theme/DarkModeContext';
import { withThemeProvider } from 'app/theme/withThemeProvider';
import { lazy, memo, Suspense, useEffect, useState } from 'react';
import { createBrowserRouter, createMemoryRouter, RouterProvider, useLocation } from 'react-router';
import { GlobalStyle } from './GlobalStyle';
import { MessageBusContextProvider } from './MessageBusContext';
import { PersistorProvider } from './PersistorContext';
import { useRootContext, withRootContextProvider } from './RootContext';

const App = lazy(() => import('./App'));
const Logout = lazy(() => import('app/navigation/Logout'));
const LoginView = lazy(() => import('app/_views/LoginView'));

// The phone's web content has no addresses of its own, so there the history lives in memory.
const everyPath = [{ path: '*', element: <Application /> }];
const router = isNative()
  ? createMemoryRouter(everyPath, { initialEntries: [takeStartPath()] })
  : createBrowserRouter(everyPath);
appRouter.current = router;

type Client = Awaited<ReturnType<typeof getClient>>;

/** Builds the client once the settings name its server, and anew when the member has changed to another app. */
function useClient() {
  const { app } = useSettings().settings;
  const [built, setBuilt] = useState<Client | Error | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: settings that were only loaded again keep their client
  useEffect(() => {
    getClient(app).then(setBuilt, setBuilt);
  }, [app.app_name]);
  return built;
}

function Root() {
  const { app } = useSettings().settings;
  const built = useClient();
  if (!built) return <Loader />;
  return (
    <>
      <GlobalStyle />
      <ErrorBoundary showReloadButton>
        <title>{app.app_name}</title>
        {built instanceof Error ? (
          <GlobalError showIcon showReloadButton stack={built.stack} />
        ) : (
          <ApolloProvider client={built.client}>
            <PersistorProvider value={built.persistor}>
              <RouterProvider router={router} />
            </PersistorProvider>
          </ApolloProvider>
        )}
      </ErrorBoundary>
    </>
  );
}

/** Signing out is a page of its own, without the frame. */
function SignedIn() {
  return useLocation().pathname === routes.logout ? <Logout /> : <App />;
}

/** What stands inside the router. Dialogs reach the outer toasts, screens the inner ones. */
function Application() {
  const { isLoggedIn } = useRootContext();
  return (
    <MessageBusContextProvider>
      <SnackbarProvider>
        <ModalProvider>
          <SnackbarProvider>
            <NativeContextProvider>
              <DownloadOverlay />
              <Suspense fallback={<Loader />}>{isLoggedIn ? <SignedIn /> : <LoginView />}</Suspense>
            </NativeContextProvider>
          </SnackbarProvider>
        </ModalProvider>
      </SnackbarProvider>
    </MessageBusContextProvider>
  );
}

export default memo(
  withSettingsAsyncProvider(withDarkMode(withThemeProvider(withRootContextProvider(Root)))),
);

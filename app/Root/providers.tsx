import { ModalProvider } from 'app/_components/Modals/ModalContext';
import { SnackbarProvider } from 'app/_components/ToastNotifications';
import { withRootContextProvider } from 'app/_helpers/auth/RootContext';
import { NativeContextProvider } from 'app/native/NativeContextProvider';
import { MessageBusContextProvider } from 'app/navigation/MessageBusContext';
import { withDarkMode } from 'app/theme/DarkModeContext';
import { withThemeProvider } from 'app/theme/withThemeProvider';
import type { ComponentType, ReactNode } from 'react';

// The providers around every screen, below the settings. The router and the GraphQL client come between the two halves.

export const withOuterProviders = <Props extends object>(Component: ComponentType<Props>) =>
  withDarkMode(withThemeProvider(withRootContextProvider(Component)));

/** Dialogs use the outer toasts, screens the inner ones. */
export function InnerProviders({ children }: { children: ReactNode }) {
  return (
    <MessageBusContextProvider>
      <SnackbarProvider>
        <ModalProvider>
          <SnackbarProvider>
            <NativeContextProvider>{children}</NativeContextProvider>
          </SnackbarProvider>
        </ModalProvider>
      </SnackbarProvider>
    </MessageBusContextProvider>
  );
}

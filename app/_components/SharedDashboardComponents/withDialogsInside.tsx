import { ModalProvider } from 'app/_components/Modals/ModalContext';
import { asWrapper } from 'app/_helpers/asWrapper';
import type { ComponentType, ReactNode } from 'react';

/** Puts a page into its context together with the dialogs that it opens, which can then change what the page shows. */
export const withDialogsInside = (Provider: ComponentType<{ children: ReactNode }>) =>
  asWrapper(({ children }) => (
    <Provider>
      <ModalProvider>{children}</ModalProvider>
    </Provider>
  ));

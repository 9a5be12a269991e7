import { ModalProvider } from 'app/_components/Modals/ModalContext';
import { asWrapper } from 'app/_helpers/asWrapper';
import type { ComponentType, ReactNode } from 'react';

/** Wraps a page in its context together with its dialogs, so that they can change the page's state. */
export const withDialogsInside = (Provider: ComponentType<{ children: ReactNode }>) =>
  asWrapper(({ children }) => (
    <Provider>
      <ModalProvider>{children}</ModalProvider>
    </Provider>
  ));

import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { PersistorProvider } from 'app/graphql/client/PersistorContext';
import type { Persistor } from 'app/graphql/client/persistor';
import type { LoadedSettings } from 'app/graphql/hooks/settings/loadedSettings';
import { PassedSettingsProvider } from 'app/graphql/hooks/settings/SettingsProvider';
import { TranslationContextProvider } from 'app/graphql/hooks/settings/TranslationContext';
import type { ReactNode } from 'react';
import { InnerProviders, withOuterProviders } from './providers';

interface StandaloneProvidersProps {
  settings: LoadedSettings;
  client: ApolloClient;
  persistor: Persistor;
  children: ReactNode;
}

const Outer = withOuterProviders(({ children }: { children: ReactNode }) => children);

/**
 * All providers of the app, for a separate React root inside a router. Within the app use a portal instead: it shares
 * the session, the dialogs and the drawers.
 */
export function StandaloneProviders({ settings, client, persistor, children }: StandaloneProvidersProps) {
  return (
    <PassedSettingsProvider settings={settings}>
      <TranslationContextProvider settings={settings}>
        <Outer>
          <ApolloProvider client={client}>
            <PersistorProvider value={persistor}>
              <InnerProviders>{children}</InnerProviders>
            </PersistorProvider>
          </ApolloProvider>
        </Outer>
      </TranslationContextProvider>
    </PassedSettingsProvider>
  );
}

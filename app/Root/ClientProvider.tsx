import { ApolloProvider } from '@apollo/client/react';
import { Loader } from 'app/_components/elements/NewLoader';
import { getClient } from 'app/graphql/client';
import { PersistorProvider } from 'app/graphql/client/PersistorContext';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useEffect, useState } from 'react';
import { prefetchStartupQueries } from './prefetchStartupQueries';

type Client = Awaited<ReturnType<typeof getClient>>;

/** Provides the GraphQL client. Only signed-in members need it, so it loads after sign-in. */
export default function ClientProvider({ children }: { children: ReactNode }) {
  const { app, isAuthenticatedVersion } = useSettings().settings;
  const [built, setBuilt] = useState<Client | Error | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: settings that were only loaded again keep their client
  useEffect(() => {
    getClient(app).then((newClient) => {
      if (isAuthenticatedVersion) prefetchStartupQueries(newClient.client);
      setBuilt(newClient);
    }, setBuilt);
  }, [app.app_name]);

  if (!built) return <Loader />;
  if (built instanceof Error) throw built;
  return (
    <ApolloProvider client={built.client}>
      <PersistorProvider value={built.persistor}>{children}</PersistorProvider>
    </ApolloProvider>
  );
}

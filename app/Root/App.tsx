import { useApolloClient } from '@apollo/client/react';
import { Loader } from 'app/_components/elements/NewLoader';
import { isLoggedIn } from 'app/_helpers/auth';
import { useNotifyUserSubscription } from 'app/graphql/hooks/notifications/subscriptions/useNotifyUserSubscription';
import { UnreadNotificationsContextProvider } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useEffect } from 'react';
import { AuthenticatedWrapper } from './AuthenticatedWrapper';
import { prefetchStartupQueries } from './prefetchStartupQueries';

/** The signed-in application. Right after sign-in it still has the public settings, so it loads them again. */
export default function App({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { settings, refetch } = useSettings();
  useNotifyUserSubscription();
  useEffect(() => {
    if (settings.isAuthenticatedVersion) return;
    // The server may have ended the session in the meantime.
    void refetch().then(() => isLoggedIn() && prefetchStartupQueries(client));
  }, [settings.isAuthenticatedVersion, refetch, client]);
  if (!settings.isAuthenticatedVersion) return <Loader />;
  // Waits for the unread counts, since lists with unread posts have a toolbar that would push the rows down later.
  return (
    <UnreadNotificationsContextProvider>
      <AuthenticatedWrapper>{children}</AuthenticatedWrapper>
    </UnreadNotificationsContextProvider>
  );
}

import { useApolloClient } from '@apollo/client/react';
import { Loader } from 'app/_components/elements/NewLoader';
import { isLoggedIn } from 'app/_helpers/auth';
import { useNotifyUserSubscription } from 'app/graphql/hooks/notifications/subscriptions/useNotifyUserSubscription';
import { UnreadNotificationsContextProvider } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useEffect } from 'react';
import { AuthenticatedWrapper } from './AuthenticatedWrapper';
import { askForFirstAnswers } from './askForFirstAnswers';

/** The signed-in application. Right after sign-in the settings are still those for everybody, so they load again. */
export default function App({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { settings, refetch } = useSettings();
  useNotifyUserSubscription();
  useEffect(() => {
    if (settings.isAuthenticatedVersion) return;
    // The server may have ended the session meanwhile.
    void refetch().then(() => isLoggedIn() && askForFirstAnswers(client));
  }, [settings.isAuthenticatedVersion, refetch, client]);
  if (!settings.isAuthenticatedVersion) return <Loader />;
  // The lists have controls above them while anything is unread; coming later, they would push the rows down.
  return (
    <UnreadNotificationsContextProvider>
      <AuthenticatedWrapper>{children}</AuthenticatedWrapper>
    </UnreadNotificationsContextProvider>
  );
}

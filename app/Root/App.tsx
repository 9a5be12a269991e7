import { Loader } from 'app/_components/elements/NewLoader';
import { useNotifyUserSubscription } from 'app/graphql/hooks/notifications/subscriptions/useNotifyUserSubscription';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useEffect } from 'react';
import { AuthenticatedWrapper } from './AuthenticatedWrapper';

/** The signed-in application. Right after sign-in the settings are still those for everybody, so they load again. */
export default function App({ children }: { children: ReactNode }) {
  const { settings, refetch } = useSettings();
  useNotifyUserSubscription();
  useEffect(() => {
    if (!settings.isAuthenticatedVersion) void refetch();
  }, [settings.isAuthenticatedVersion, refetch]);
  if (!settings.isAuthenticatedVersion) return <Loader />;
  return <AuthenticatedWrapper>{children}</AuthenticatedWrapper>;
}

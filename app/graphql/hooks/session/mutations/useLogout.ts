import { useApolloClient } from '@apollo/client/react';
import { clearAllAuthCookies, getMainDomain, getSentKey } from 'app/_helpers/auth';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { noteEndedSession } from 'app/_helpers/auth/storage';
import { getRestClient, RestError } from 'app/_helpers/restClient';
import { useNativePushNotifications } from 'app/native/useNativePushNotifications';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type LogoutResult = { success: true; logoutUrl?: string } | { success: false; error: Error };

/** Ends the session on the server, then forgets it here. The keys stay while the server hasn't confirmed. */
async function logout(): Promise<LogoutResult> {
  const sentKey = getSentKey();
  try {
    const reply = await getRestClient().delete<{ logoutUrl?: string } | null>(`${getMainDomain()}/login`, {
      no_redirect: '1',
    });
    clearAllAuthCookies(sentKey);
    return { success: true, logoutUrl: reply?.logoutUrl || undefined };
  } catch (error) {
    if (!(error instanceof RestError && error.status === 401))
      return { success: false, error: error as Error };
    clearAllAuthCookies(sentKey);
    noteEndedSession();
    return { success: true };
  }
}

/** Signs out as soon as the component that uses it shows. */
export function useLogout() {
  const { isLoggedIn, setLoggedIn } = useRootContext();
  const { deregisterDevice } = useNativePushNotifications();
  const client = useApolloClient();
  const [error, setError] = useState<Error | null>(null);
  const [loading, setLoading] = useState(false);
  /** Where the member can sign out of the outside provider too. */
  const [logoutUrl, setLogoutUrl] = useState<string | null>(null);
  const hasStarted = useRef(false);

  const signOut = useEffectEvent(async () => {
    if (!isLoggedIn || hasStarted.current) return;
    hasStarted.current = true;
    // A page that a member's text shows in a frame could have led here.
    if (window.top !== window) return setError(new Error('Please sign out in a window of its own.'));
    setLoading(true);
    // Needs the keys, and must not keep anybody signed in.
    await deregisterDevice().catch(() => undefined);
    const result = await logout();
    await client.clearStore();
    setLoading(false);
    if (!result.success) setError(result.error);
    else if (result.logoutUrl) setLogoutUrl(result.logoutUrl);
    else setLoggedIn(false);
  });
  useEffect(() => {
    void signOut();
  }, []);

  return { isLoggedIn, setLoggedIn, logoutUrl, setLogoutUrl, loading, error };
}

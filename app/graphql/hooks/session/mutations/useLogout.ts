import { useApolloClient } from '@apollo/client/react';
import { clearAllAuthCookies, getMainDomain, getSentKey } from 'app/_helpers/auth';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { noteEndedSession } from 'app/_helpers/auth/storage';
import { getRestClient, RestError } from 'app/_helpers/restClient';
import { retryUntilSuccess } from 'app/_helpers/retry';
import { useNativePushNotifications } from 'app/native/useNativePushNotifications';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * Ends the session on the server, then removes it from the device. The session keys stay until the server has
 * confirmed. Returns the URL for signing out of the external identity provider, if there is one.
 */
async function logout() {
  const sentKey = getSentKey();
  try {
    const reply = await getRestClient().delete<{ logoutUrl?: string } | null>(`${getMainDomain()}/login`, {
      no_redirect: '1',
    });
    clearAllAuthCookies(sentKey);
    return reply?.logoutUrl;
  } catch (error) {
    if (!(error instanceof RestError && error.status === 401)) throw error;
    clearAllAuthCookies(sentKey);
    noteEndedSession();
    return undefined;
  }
}

/**
 * Signs out as soon as the component mounts. If the server can't be reached, it retries: a laptop that wakes up has
 * no network yet.
 */
export function useLogout() {
  const { isLoggedIn, setLoggedIn } = useRootContext();
  const { deregisterDevice } = useNativePushNotifications();
  const client = useApolloClient();
  const [error, setError] = useState<Error | null>(null);
  const [loading, setLoading] = useState(false);
  /** Where the member can sign out of the external identity provider. */
  const [logoutUrl, setLogoutUrl] = useState<string | null>(null);
  const hasStarted = useRef(false);
  const isMounted = useRef(false);

  const signOut = useEffectEvent(async () => {
    if (!isLoggedIn || hasStarted.current) return;
    hasStarted.current = true;
    // A page embedded in a member's text could have navigated here.
    if (window.top !== window) return setError(new Error('Open the app in its own window to sign out.'));
    setLoading(true);
    // Needs the session keys. A failure must not keep the member signed in.
    await deregisterDevice().catch(() => undefined);
    const attempt = async () => {
      // A member who has gone back in the meantime stays signed in.
      if (!isMounted.current) return new Promise<undefined>(() => undefined);
      return logout().finally(() => client.clearStore());
    };
    const providerUrl = await retryUntilSuccess(attempt, (failure) => {
      setLoading(false);
      setError(failure as Error);
    });
    setLoading(false);
    setError(null);
    if (providerUrl) setLogoutUrl(providerUrl);
    else setLoggedIn(false);
  });
  useEffect(() => {
    isMounted.current = true;
    void signOut();
    return () => {
      isMounted.current = false;
    };
  }, []);

  return { isLoggedIn, setLoggedIn, logoutUrl, setLogoutUrl, loading, error };
}

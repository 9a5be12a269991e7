import { useApolloClient } from '@apollo/client/react';
import { clearAllAuthCookies, getMainDomain, getSentKey } from 'app/_helpers/auth';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { noteEndedSession } from 'app/_helpers/auth/storage';
import { keepTrying } from 'app/_helpers/nextTry';
import { getRestClient, RestError } from 'app/_helpers/restClient';
import { useNativePushNotifications } from 'app/native/useNativePushNotifications';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * Ends the session on the server, then forgets it here. The keys stay while the server hasn't confirmed. Answers where
 * the member can sign out of an outside provider, too.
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
 * Signs out as soon as the component that uses it shows, or, where the server can't be reached, as soon as it can: a
 * laptop that wakes has no line yet.
 */
export function useLogout() {
  const { isLoggedIn, setLoggedIn } = useRootContext();
  const { deregisterDevice } = useNativePushNotifications();
  const client = useApolloClient();
  const [error, setError] = useState<Error | null>(null);
  const [loading, setLoading] = useState(false);
  /** Where the member can sign out of the outside provider too. */
  const [logoutUrl, setLogoutUrl] = useState<string | null>(null);
  const hasStarted = useRef(false);
  const isHere = useRef(false);

  const signOut = useEffectEvent(async () => {
    if (!isLoggedIn || hasStarted.current) return;
    hasStarted.current = true;
    // A page that a member's text shows in a frame could have led here.
    if (window.top !== window) return setError(new Error('Please sign out in a window of its own.'));
    setLoading(true);
    // Needs the keys, and must not keep anybody signed in.
    await deregisterDevice().catch(() => undefined);
    const attempt = async () => {
      // Whoever has gone back meanwhile stays.
      if (!isHere.current) return new Promise<undefined>(() => undefined);
      return logout().finally(() => client.clearStore());
    };
    const providerUrl = await keepTrying(attempt, (failure) => {
      setLoading(false);
      setError(failure as Error);
    });
    setLoading(false);
    setError(null);
    if (providerUrl) setLogoutUrl(providerUrl);
    else setLoggedIn(false);
  });
  useEffect(() => {
    isHere.current = true;
    void signOut();
    return () => {
      isHere.current = false;
    };
  }, []);

  return { isLoggedIn, setLoggedIn, logoutUrl, setLogoutUrl, loading, error };
}

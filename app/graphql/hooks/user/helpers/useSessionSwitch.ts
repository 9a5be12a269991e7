import { clearCookies, reload, setCookie } from 'app/_helpers/auth';
import { useNativePushNotifications } from 'app/native/useNativePushNotifications';
import { useCallback, useState } from 'react';

/** Where an administrator's own keys are stored while acting as another member. */
export const OWN_ACCOUNT_KEYS = ['original_session_key', 'original_shared_key', 'original_user_id'] as const;

export type NewSession = Partial<
  Record<'session_key' | 'shared_key' | (typeof OWN_ACCOUNT_KEYS)[number], number | string>
>;

/** Replaces the current session keys. */
export function storeSession({ session_key, shared_key }: NewSession) {
  clearCookies(['session_key', 'shared_key']);
  setCookie('shared_key', String(shared_key));
  setCookie('session_key', String(session_key));
}

/**
 * Switches to another session and reloads the app. `request` fetches the keys, `store` saves them. Nothing stored
 * changes until the server has returned both keys.
 */
export function useSessionSwitch() {
  const { deregisterDevice, registerDeviceAgain } = useNativePushNotifications();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<unknown>(null);
  const switchSession = useCallback(
    async (request: () => Promise<NewSession>, store: (session: NewSession) => void) => {
      setLoading(true);
      setError(null);
      try {
        await deregisterDevice();
        const session = await request();
        if (!session.session_key || !session.shared_key)
          throw new Error('The server returned no session keys.');
        store(session);
        reload();
      } catch (failure) {
        setError(failure);
        setLoading(false);
        void registerDeviceAgain();
      }
    },
    [deregisterDevice, registerDeviceAgain],
  );
  return { loading, error, switchSession };
}

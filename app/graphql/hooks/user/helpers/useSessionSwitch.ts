import { clearCookies, reload, setCookie } from 'app/_helpers/auth';
import { useNativePushNotifications } from 'app/native/useNativePushNotifications';
import { useCallback, useState } from 'react';

/** The keys of an administrator's own account while acting as another member. */
export const OWN_ACCOUNT_KEYS = ['original_session_key', 'original_shared_key', 'original_user_id'] as const;

export type NewSession = Partial<
  Record<'session_key' | 'shared_key' | (typeof OWN_ACCOUNT_KEYS)[number], number | string>
>;

/** Stores the keys of another session in place of the current ones. */
export function storeSession({ session_key, shared_key }: NewSession) {
  clearCookies(['session_key', 'shared_key']);
  setCookie('shared_key', String(shared_key));
  setCookie('session_key', String(session_key));
}

/**
 * Goes over into another session and starts the app anew in it. `request` asks for the session, `store` keeps its
 * keys. Until the server has answered with both keys, nothing that is stored changes.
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
        if (!session.session_key || !session.shared_key) throw new Error('The server gave no session.');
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

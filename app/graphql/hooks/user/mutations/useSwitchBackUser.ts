/*
 * Ends acting as another member. The request sends the stored keys of the administrator's own
 * account, and the session it returns becomes the current one.
 */
import { clearCookies, getCookie } from 'app/_helpers/auth';
import { getRestClient } from 'app/_helpers/restClient';
import {
  type NewSession,
  OWN_ACCOUNT_KEYS,
  storeSession,
  useSessionSwitch,
} from 'app/graphql/hooks/user/helpers/useSessionSwitch';
import { useCallback } from 'react';

/** Returns an administrator who acts as another member to their own account. */
export function useSwitchBackUser() {
  const { loading, error, switchSession } = useSessionSwitch();
  const switchBackUser = useCallback(
    () =>
      switchSession(
        () =>
          getRestClient().get<NewSession>('/exit/1/sessions/0.json', {
            no_location_forward: 1,
            original_shared_key: getCookie('original_shared_key') || undefined,
            original_session_key: getCookie('original_session_key') || undefined,
          }),
        (session) => {
          // The keys have been sent by now and are no longer needed. Clearing comes before
          // storing, so it cannot remove anything that storeSession writes.
          clearCookies(OWN_ACCOUNT_KEYS);
          storeSession(session);
        },
      ),
    [switchSession],
  );
  return { loading, error, switchBackUser };
}

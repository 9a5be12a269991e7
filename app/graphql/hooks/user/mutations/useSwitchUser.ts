/*
 * Starts a session as another member. switchSession receives two functions: one requests the
 * session, the other stores it together with the way back.
 */
import { setCookie } from 'app/_helpers/auth';
import { getRestClient } from 'app/_helpers/restClient';
import {
  type NewSession,
  storeSession,
  useSessionSwitch,
} from 'app/graphql/hooks/user/helpers/useSessionSwitch';
import { useCallback } from 'react';

/** Lets an administrator act as another member. Keeps the keys of their own account, to switch back. */
export function useSwitchUser({ userId }: { userId?: number } = {}) {
  const { loading, error, switchSession } = useSessionSwitch();
  const lazySwitchUser = useCallback(
    ({ userId: memberId }: { userId?: number }) =>
      switchSession(
        () => getRestClient().get<NewSession>(`/su/${memberId}/sessions/0.json?no_location_forward=1`),
        (session) => {
          // Without an original key in the reply, the three cookies stay as they were.
          // useIsLoggedInAs needs all three, so they are written together.
          if (session.original_session_key) {
            setCookie('original_shared_key', String(session.original_shared_key));
            setCookie('original_session_key', String(session.original_session_key));
            setCookie('original_user_id', String(session.original_user_id));
          }
          storeSession(session);
        },
      ),
    [switchSession],
  );
  // Uses the id given to the hook, while lazySwitchUser takes the id with each call, for instance
  // from a list.
  const switchUser = useCallback(() => lazySwitchUser({ userId }), [lazySwitchUser, userId]);
  return { loading, error, switchUser, lazySwitchUser };
}

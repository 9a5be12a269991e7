import { getCookie } from 'app/_helpers/auth';

/** Whether an administrator is acting as another member: only then are the keys to switch back stored. */
export function useIsLoggedInAs() {
  return ['original_user_id', 'original_shared_key', 'original_session_key'].every((key) =>
    Boolean(getCookie(key)),
  );
}

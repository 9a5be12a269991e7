import { getCookie } from 'app/_helpers/auth';

/** Whether an administrator is acting as another member; the keys of the way back tell. */
export function useIsLoggedInAs() {
  return ['original_user_id', 'original_shared_key', 'original_session_key'].every((key) =>
    Boolean(getCookie(key)),
  );
}

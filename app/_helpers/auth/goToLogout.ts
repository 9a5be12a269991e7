import { isNative } from 'app/native/isNative';
import { appRouter } from 'app/navigation/appRouter';
import { reload } from './utils';

const START_PATH = 'start_path';

/** Ends the session on the sign-out page, from wherever a request finds that it is over. */
export function goToLogout() {
  if (!isNative()) {
    window.location.pathname = '/logout';
  } else if (appRouter.current) {
    void appRouter.current.navigate('/logout');
  } else {
    // The phone's router lives in memory, so the way there is kept over the reload.
    window.sessionStorage.setItem(START_PATH, '/logout');
    reload();
  }
}

/** Where the phone's router starts; read once. */
export function takeStartPath() {
  const path = window.sessionStorage.getItem(START_PATH) ?? '/';
  window.sessionStorage.removeItem(START_PATH);
  return path;
}

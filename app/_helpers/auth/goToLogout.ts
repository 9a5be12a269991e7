import { appRouter } from 'app/_helpers/router/appRouter';
import { goTo } from 'app/_helpers/router/goTo';
import { UNASKED } from 'app/_helpers/router/leavingPrompts';
import { routes } from 'app/_helpers/router/routes';
import { zelto } from 'app/_helpers/zelto';
import { isNative } from 'app/native/isNative';
import { clearMainDomain, getSentKey, leaveEndedSession, reload } from './utils';

const START_PATH = 'start_path';

/**
 * The server no longer knows the session that a request was sent with. A phone has to be taken off the list of devices
 * as well, so it goes by the sign-out page. In a browser that page could end a session that another tab has just begun.
 */
export function goToLogout(sentKey: string | undefined) {
  if (!isNative() || !appRouter.current) leaveEndedSession(sentKey);
  else if (sentKey === getSentKey()) signOutUnasked();
}

/** Ends a session without asking. Several timers and events can call this before the page renders, for one history entry. */
export function signOutUnasked() {
  if (appRouter.current?.state.location.pathname !== routes.logout) goTo(routes.logout, { state: UNASKED });
}

/** Signs out with a fresh start, for error screens: what they stand in place of no longer follows the router. */
export function startAtLogout() {
  // Where no settings came, the server may be a wrong choice, and who chose it can choose again.
  if (!zelto().appSettings) clearMainDomain();
  if (isNative()) {
    // The phone's router lives in memory, so the way there is kept over the reload.
    window.sessionStorage.setItem(START_PATH, routes.logout);
    reload();
  } else {
    window.location.pathname = routes.logout;
  }
}

/** Where the phone's router starts; read once. */
export function takeStartPath() {
  const path = window.sessionStorage.getItem(START_PATH) ?? '/';
  window.sessionStorage.removeItem(START_PATH);
  return path;
}

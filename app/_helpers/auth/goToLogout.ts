import { appRouter } from 'app/_helpers/router/appRouter';
import { goTo } from 'app/_helpers/router/goTo';
import { WITHOUT_PROMPT } from 'app/_helpers/router/leaveBlockers';
import { routes } from 'app/_helpers/router/routes';
import { zelto } from 'app/_helpers/zelto';
import { isNative } from 'app/native/isNative';
import { clearMainDomain, getSentKey, leaveEndedSession, reload } from './utils';

const START_PATH = 'start_path';

/**
 * Handles a request that was rejected because its session has ended. The phone app goes through the sign-out page,
 * which also removes the phone from the list of devices. A browser doesn't: the page could end a new session that
 * another tab has started.
 */
export function goToLogout(sentKey: string | undefined) {
  if (!isNative() || !appRouter.current) leaveEndedSession(sentKey);
  else if (sentKey === getSentKey()) signOutWithoutPrompt();
}

/**
 * Opens the sign-out page without a prompt. Timers and events may call this several times; only the first call adds a
 * history entry.
 */
export function signOutWithoutPrompt() {
  if (appRouter.current?.state.location.pathname !== routes.logout)
    goTo(routes.logout, { state: WITHOUT_PROMPT });
}

/** Signs out by reloading the page, for error screens that replace the whole app, where the router no longer works. */
export function startAtLogout() {
  // Without settings, the chosen server may be wrong. Clearing it lets the member choose another.
  if (!zelto().appSettings) clearMainDomain();
  if (isNative()) {
    // The phone app's router has no URL, so the start path is stored across the reload.
    window.sessionStorage.setItem(START_PATH, routes.logout);
    reload();
  } else {
    window.location.pathname = routes.logout;
  }
}

/** The path that the phone app's router starts with. Clears the stored path. */
export function takeStartPath() {
  const path = window.sessionStorage.getItem(START_PATH) ?? '/';
  window.sessionStorage.removeItem(START_PATH);
  return path;
}

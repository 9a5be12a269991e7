import { createListeners } from 'app/_helpers/createListeners';
import { forgetHeaders } from './storage';

const { subscribe, notify } = createListeners();

/**
 * Calls the listener when another member, or nobody, is signed in. Everything that holds member data (settings,
 * cache, socket) drops it here, so that it is never shown to the next member.
 */
export const onSessionChange = subscribe;

export function announceSessionChange() {
  // Another tab may have stored the keys, so headers computed earlier are stale.
  forgetHeaders();
  notify();
}

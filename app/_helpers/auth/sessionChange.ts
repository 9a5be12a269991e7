import { forgetHeaders } from './storage';

type Listener = () => void;

const listeners = new Set<Listener>();

/**
 * Calls the listener when another member, or nobody, is signed in. Everything that holds member data (settings,
 * cache, socket) drops it here, so that it is never shown to the next member.
 */
export function onSessionChange(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function announceSessionChange() {
  // Another tab may have stored the keys, so headers computed earlier are stale.
  forgetHeaders();
  for (const listener of [...listeners]) listener();
}

import { forgetHeaders } from './storage';

type Listener = () => void;

const listeners = new Set<Listener>();

/**
 * Tells when another member (or nobody) is signed in from now on. Whoever keeps something of the member, such as the
 * settings, the cache and the socket, lets go of it here, so that nobody ever sees what was the previous member's.
 */
export function onSessionChange(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function announceSessionChange() {
  // The keys may have been stored by another page, which knows nothing of the headers made before.
  forgetHeaders();
  for (const listener of [...listeners]) listener();
}

import { type ReactNode, useSyncExternalStore } from 'react';

let dialogs: ReactNode = null;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Registers the dialogs of the legacy store, which loads with the first legacy screen. */
export function addOlderDialogs(added: ReactNode) {
  dialogs = added;
  for (const listener of [...listeners]) listener();
}

/** Renders the legacy dialogs in the app shell, since external scripts open them on every page. */
export const OlderDialogs = () => useSyncExternalStore(subscribe, () => dialogs);

import { type ReactNode, useSyncExternalStore } from 'react';

let dialogs: ReactNode = null;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Hands over the dialogs of the older screens' store, which comes with the first of these screens. */
export function addOlderDialogs(added: ReactNode) {
  dialogs = added;
  for (const listener of [...listeners]) listener();
}

/** Their place in the frame, where they outlive the screens: outside scripts open them wherever the member is. */
export const OlderDialogs = () => useSyncExternalStore(subscribe, () => dialogs);

import { createListeners } from 'app/_helpers/createListeners';
import { type ReactNode, useSyncExternalStore } from 'react';

let dialogs: ReactNode = null;
const { subscribe, notify } = createListeners();

/** Registers the dialogs of the legacy store, which loads with the first legacy screen. */
export function addLegacyDialogs(added: ReactNode) {
  dialogs = added;
  notify();
}

/** Renders the legacy dialogs in the app shell, since external scripts open them on every page. */
export const LegacyDialogs = () => useSyncExternalStore(subscribe, () => dialogs);

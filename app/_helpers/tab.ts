import { supportsSessionStorage, write } from './auth/storage';
import { uuid } from './uuid';

const KEY = 'tab_name';

/** The tab's id is kept in session storage only while the page reloads, so a duplicated tab doesn't copy it. */
function takeName() {
  if (!supportsSessionStorage()) return undefined;
  const name = window.sessionStorage.getItem(KEY);
  window.sessionStorage.removeItem(KEY);
  return name;
}

/** The id of this tab, which stays the same after a reload. */
export const TAB = takeName() ?? `tab-${uuid()}`;

let isHeld = false;

/** Holds a lock, which tells other tabs that this one is open. */
export function lockTab() {
  if (isHeld) return;
  isHeld = true;
  void navigator.locks?.request(TAB, () => new Promise(() => undefined));
  window.addEventListener(
    'pagehide',
    () => supportsSessionStorage() && write(window.sessionStorage, KEY, TAB),
  );
}

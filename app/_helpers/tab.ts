import { supportsSessionStorage, write } from './auth/storage';
import { uuid } from './uuid';

const KEY = 'tab_name';

/** Between two of its pages the name stands in the tab's own storage. A copied tab doesn't find it there. */
function takeName() {
  if (!supportsSessionStorage()) return undefined;
  const name = window.sessionStorage.getItem(KEY);
  window.sessionStorage.removeItem(KEY);
  return name;
}

/** This tab, also after it has loaded anew. */
export const TAB = takeName() ?? `tab-${uuid()}`;

let isHeld = false;

/** Tells the others, by a lock, that this tab is open. */
export function holdTab() {
  if (isHeld) return;
  isHeld = true;
  void navigator.locks?.request(TAB, () => new Promise(() => undefined));
  window.addEventListener(
    'pagehide',
    () => supportsSessionStorage() && write(window.sessionStorage, KEY, TAB),
  );
}

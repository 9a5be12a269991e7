import { useCallback, useState } from 'react';
import { useLatest } from './useLatest';

/** All preferences that the app stores on the device. */
export enum LocalStorageKey {
  downloadOverlayDismissed = 'download-overlay-dismissed',
  darkModeEnabled = 'dark-mode-enabled',
  lastPageWasDark = 'last-page-was-dark',
  listPaneDesktopWidth = 'list-pane-desktop-width',
  sidebarWidth = 'sidebar-width',
  rightDrawerWidthAddPost = 'right-drawer-width-add-post',
  persist = 'persist',
  tempUsername = 'tempUsername',
}

function read<Value>(key: LocalStorageKey, initialValue: Value): Value {
  try {
    const stored = window.localStorage.getItem(key);
    return stored ? (JSON.parse(stored) as Value) : initialValue;
  } catch {
    return initialValue;
  }
}

/** State that is saved in local storage. Without access to the storage, it is plain state. */
export function useLocalStorage<Value>(key: LocalStorageKey, initialValue: Value) {
  const [value, setState] = useState(() => read(key, initialValue));
  const latest = useLatest(value);
  const setValue = useCallback(
    (next: Value | ((current: Value) => Value)) => {
      const chosen = next instanceof Function ? next(latest.current) : next;
      setState(chosen);
      try {
        window.localStorage.setItem(key, JSON.stringify(chosen));
      } catch {
        // If storage is full or blocked, the value lasts until the page closes.
      }
    },
    [key, latest],
  );
  return [value, setValue] as const;
}

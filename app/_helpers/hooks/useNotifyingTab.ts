import { useEffect } from 'react';

const everyTab = async () => true;

let isChosen = everyTab;

/** Whether this tab is the one that shows notifications. */
export const isNotifyingTab = () => isChosen();

/**
 * Of the member's open tabs, only the one that they used last shows notifications: it holds a lock. Tabs can have
 * different accounts, so each member has a lock of their own. Browsers without locks notify in every tab.
 */
export function useNotifyingTab(memberId: number | undefined) {
  useEffect(() => {
    if (!navigator.locks || memberId === undefined) return;
    const { request, isHeld, release } = openLock(`notifications-of-${memberId}`);
    const claimLock = () => void request({ steal: true });
    if (document.hasFocus()) claimLock();
    window.addEventListener('focus', claimLock);
    // If the tab with the lock was closed, another one gets it with the next notification.
    isChosen = async () => (await isHeld()) || request({ ifAvailable: true });
    return () => {
      window.removeEventListener('focus', claimLock);
      release();
      isChosen = everyTab;
    };
  }, [memberId]);
}

/** A lock that stays with this tab until it is released or another tab steals it. */
function openLock(name: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  let held = Promise.resolve(false);
  const request = (options: LockOptions) => {
    const latest = new Promise<boolean>((resolve) => {
      const hold = (lock: Lock | null) => {
        resolve(lock !== null);
        return lock ? released : undefined;
      };
      navigator.locks.request(name, options, hold).catch(() => {
        // Either the lock was stolen, or the browser allows no locks here, so that this tab has to notify.
        resolve(true);
        if (held === latest) held = Promise.resolve(false);
      });
    });
    held = latest;
    return latest;
  };
  return { request, isHeld: () => held, release: () => release() };
}

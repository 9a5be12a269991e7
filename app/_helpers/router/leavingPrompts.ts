import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type RefObject, useEffect, useId, useSyncExternalStore } from 'react';

/**
 * What stands in the way out of the page: something to ask, or something open that Back closes instead. `onLeave` hears
 * when the member goes all the same.
 */
export type Hold =
  { message: string; onLeave?: () => void; close?: undefined } | { message?: undefined; close: () => void };

/** As the state of the address that is gone to: the session ends whatever the answer would be, so nobody is asked. */
export const UNASKED = 'unasked';

const holds = new Map<string, RefObject<Hold>>();
const listeners = new Set<() => void>();

function announce() {
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function useHold(hold: Hold, isActive: boolean) {
  const id = useId();
  const latest = useLatest(hold);
  useEffect(() => {
    if (!isActive) return;
    holds.set(id, latest);
    announce();
    return () => {
      holds.delete(id);
      announce();
    };
  }, [id, isActive, latest]);
}

/** Holds every way out of the page until the message is answered. */
export const usePrompt = (message: string, isActive = true, onLeave?: () => void) =>
  useHold({ message, onLeave }, isActive);

/** As members know it from their phones: Back closes what lies over the page before it leaves the page. */
export const useCloseOnBack = (close: () => void, isOpen: boolean) => useHold({ close }, isOpen);

export const useIsHeld = () => useSyncExternalStore(subscribe, () => holds.size > 0);

/** The latest has the word; what is only open has none when a link leads away. */
export const findHold = (isBack: boolean) =>
  [...holds.values()].map(({ current }) => current).findLast(({ close }) => isBack || !close);

/** One question is asked for all that is lost, so the answer counts for all. */
export function announceLeaving() {
  for (const { current } of [...holds.values()]) if (!current.close) current.onLeave?.();
}

import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';

const listeners = new Set<() => void>();

/** Called by the socket once it stands again after a loss, or late for the first time. */
export function announceReconnection() {
  for (const listener of [...listeners]) listener();
}

/** Answers what ends it. */
export function onReconnection(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Runs when live events flow again after a loss: what happened meanwhile has to be asked for. */
export function useReconnection(catchUp: () => void) {
  const latest = useLatest(catchUp);
  useEffect(() => onReconnection(() => latest.current()), [latest]);
}

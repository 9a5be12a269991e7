import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';

const listeners = new Set<() => void>();

/** Called when the socket has reconnected, or has connected late for the first time. */
export function announceReconnection() {
  for (const listener of [...listeners]) listener();
}

/** Returns the unsubscribe function. */
export function onReconnection(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Calls `catchUp` after a reconnection, to refetch what changed while live events were missing. */
export function useReconnection(catchUp: () => void) {
  const latest = useLatest(catchUp);
  useEffect(() => onReconnection(() => latest.current()), [latest]);
}

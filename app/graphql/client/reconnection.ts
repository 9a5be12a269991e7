import { createListeners } from 'app/_helpers/createListeners';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';

const { subscribe, notify } = createListeners();

/**
 * Called when live events may have been missed: after a reconnection, a late first connection, or a mutation before the
 * subscriptions had started.
 */
export const announceReconnection = notify;

/** Returns the unsubscribe function. */
export const onReconnection = subscribe;

/** Calls `onReconnect` after a reconnection, to refetch what changed while live events were missing. */
export function useReconnection(onReconnect: () => void) {
  const latest = useLatest(onReconnect);
  useEffect(() => onReconnection(() => latest.current()), [latest]);
}

import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';

const listeners = new Set<() => void>();

/** Called by the socket once it stands again after a loss. */
export function announceReconnection() {
  for (const listener of [...listeners]) listener();
}

/** Runs when live events flow again after a loss: what happened meanwhile has to be asked for. */
export function useReconnection(catchUp: () => void) {
  const latest = useLatest(catchUp);
  useEffect(() => {
    const listener = () => latest.current();
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }, [latest]);
}

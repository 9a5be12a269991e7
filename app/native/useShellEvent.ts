import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useLayoutEffect } from 'react';

/**
 * Listens to what the phone's shell tells the page, with the listener of the latest render. It listens before the
 * effects of the first screen run, one of which tells that the app is there.
 */
export function useShellEvent(event: string, listener: () => void, target: EventTarget = document) {
  const latest = useLatest(listener);
  useLayoutEffect(() => {
    const hear = () => latest.current();
    target.addEventListener(event, hear);
    return () => target.removeEventListener(event, hear);
  }, [event, target, latest]);
}

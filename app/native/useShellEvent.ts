import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useLayoutEffect } from 'react';

/**
 * Listens to what the phone's shell tells the page, with the listener of the latest render. It listens before the
 * effects of the first screen run, one of which tells that the app is there.
 */
export function useShellEvent(
  name: string,
  listener: (event: Event) => void,
  target: EventTarget = document,
) {
  const latest = useLatest(listener);
  useLayoutEffect(() => {
    const hear = (event: Event) => latest.current(event);
    target.addEventListener(name, hear);
    return () => target.removeEventListener(name, hear);
  }, [name, target, latest]);
}

import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useLayoutEffect } from 'react';

/**
 * Listens to an event of the phone's shell, with the latest render's listener. Subscribes in a layout effect, since
 * effects of the first screen already trigger such events.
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

import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback, useEffect, useState } from 'react';

interface CountEvent {
  action: string;
  id: number;
}

/**
 * Lets one event of each kind pass per `timeout` milliseconds. If others were dropped in that time, `onLate` is
 * called once at its end, and the next period starts.
 */
export function useThrottleNotifications(timeout = 500, onLate?: (event: CountEvent) => void) {
  const latest = useLatest(onLate);
  const [closed] = useState(() => new Map<string, { timer: number; hasMissed: boolean }>());

  const throttleNotifications = useCallback(
    (event: CountEvent) => {
      const key = `${event.action}:${event.id}`;
      const close = () => {
        const timer = window.setTimeout(() => {
          const hasMissed = closed.get(key)?.hasMissed;
          closed.delete(key);
          if (!hasMissed) return;
          close();
          latest.current?.(event);
        }, timeout);
        closed.set(key, { timer, hasMissed: false });
      };
      const passedLately = closed.get(key);
      if (passedLately) passedLately.hasMissed = true;
      else close();
      return !passedLately;
    },
    [closed, latest, timeout],
  );

  useEffect(
    () => () => {
      for (const { timer } of closed.values()) window.clearTimeout(timer);
      closed.clear();
    },
    [closed],
  );
  return { throttleNotifications };
}

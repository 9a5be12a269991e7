import { lastActivityElsewhere, noteActivity } from 'app/_helpers/activity';
import { useEffect, useState } from 'react';

const ACTIVITY_EVENTS = ['mousemove', 'mousedown', 'keydown', 'touchstart', 'wheel'] as const;

interface IdleOptions {
  /** Milliseconds without any activity after which the member counts as idle. */
  timeToIdle: number;
  /** Milliseconds after that in which the member can still return. */
  timeToReturn: number;
  /** Called on each activity after that, as when a laptop wakes, until the component unmounts. */
  onLateReturn: () => void;
}

/** How often an idle tab checks for activity in other tabs, in milliseconds. */
const NEXT_LOOK = 10_000;

/** Returns whether the member is idle in all tabs, and since when. The options have to be stable. */
export function useIdle({ timeToIdle, timeToReturn, onLateReturn }: IdleOptions, enabled: boolean) {
  const [idleSince, setIdleSince] = useState<number>();
  useEffect(() => {
    if (!enabled) return;
    let timer = 0;
    let lastActivity = Date.now();
    const findEnd = () => Math.max(lastActivity, lastActivityElsewhere()) + timeToIdle;
    const isTooLate = (end: number) => Date.now() > end + timeToReturn;
    const look = () => {
      const end = findEnd();
      const left = end - Date.now();
      timer = window.setTimeout(look, left > 0 ? left : NEXT_LOOK);
      if (isTooLate(end)) onLateReturn();
      else setIdleSince(left > 0 ? undefined : end);
    };
    const restart = () => {
      // Timers don't run while the device sleeps, so the first activity afterwards checks the time.
      const end = findEnd();
      if (isTooLate(end)) return onLateReturn();
      const wasAway = end < Date.now();
      lastActivity = Date.now();
      noteActivity();
      window.clearTimeout(timer);
      timer = window.setTimeout(look, timeToIdle);
      setIdleSince((known) => (wasAway && known === undefined ? end : undefined));
    };
    look();
    for (const event of ACTIVITY_EVENTS)
      document.addEventListener(event, restart, { capture: true, passive: true });
    return () => {
      window.clearTimeout(timer);
      for (const event of ACTIVITY_EVENTS) document.removeEventListener(event, restart, { capture: true });
    };
  }, [timeToIdle, timeToReturn, onLateReturn, enabled]);
  return { isIdle: idleSince !== undefined, idleSince };
}

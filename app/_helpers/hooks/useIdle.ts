import { lastActivityElsewhere, noteActivity } from 'app/_helpers/activity';
import { useEffect, useState } from 'react';

const ACTIVITY_EVENTS = ['mousemove', 'mousedown', 'keydown', 'touchstart', 'wheel'] as const;

interface IdleOptions {
  /** Milliseconds without any activity after which the member counts as idle. */
  timeToIdle: number;
}

/** How soon an idle tab hears that the member goes on in another one. */
const NEXT_LOOK = 10_000;

/** Tells whether the member has done nothing for a while, here or in another tab; pass options that stay the same. */
export function useIdle({ timeToIdle }: IdleOptions, enabled: boolean) {
  const [isIdle, setIdle] = useState(false);
  useEffect(() => {
    if (!enabled) return;
    let timer = 0;
    let lastActivity = Date.now();
    const timeLeft = () => Math.max(lastActivity, lastActivityElsewhere()) + timeToIdle - Date.now();
    const look = () => {
      const left = timeLeft();
      setIdle(left <= 0);
      timer = window.setTimeout(look, left > 0 ? left : NEXT_LOOK);
    };
    const restart = () => {
      // The timer stands still while the device sleeps; the first movement afterwards ends a long absence.
      const wasAway = timeLeft() < 0;
      lastActivity = Date.now();
      noteActivity();
      window.clearTimeout(timer);
      timer = window.setTimeout(look, timeToIdle);
      setIdle((wasIdle) => wasAway && !wasIdle);
    };
    look();
    for (const event of ACTIVITY_EVENTS)
      document.addEventListener(event, restart, { capture: true, passive: true });
    return () => {
      window.clearTimeout(timer);
      for (const event of ACTIVITY_EVENTS) document.removeEventListener(event, restart, { capture: true });
    };
  }, [timeToIdle, enabled]);
  return { isIdle };
}

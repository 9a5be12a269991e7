import { useEffect, useState } from 'react';

const ACTIVITY_EVENTS = ['mousemove', 'mousedown', 'keydown', 'touchstart', 'wheel', 'scroll'] as const;

interface IdleOptions {
  /** Milliseconds without any activity after which the member counts as idle. */
  timeToIdle: number;
}

/** Tells whether the member has done nothing on the page for a while; pass options that stay the same. */
export function useIdle({ timeToIdle }: IdleOptions, enabled: boolean) {
  const [isIdle, setIdle] = useState(false);
  useEffect(() => {
    if (!enabled) return;
    let timer = 0;
    let lastActivity = Date.now();
    const restart = () => {
      // The timer stands still while the device sleeps; the first movement afterwards ends a long absence.
      const wasAway = Date.now() - lastActivity > timeToIdle;
      lastActivity = Date.now();
      window.clearTimeout(timer);
      timer = window.setTimeout(() => setIdle(true), timeToIdle);
      setIdle((wasIdle) => wasAway && !wasIdle);
    };
    restart();
    for (const event of ACTIVITY_EVENTS)
      document.addEventListener(event, restart, { capture: true, passive: true });
    return () => {
      window.clearTimeout(timer);
      for (const event of ACTIVITY_EVENTS) document.removeEventListener(event, restart, { capture: true });
    };
  }, [timeToIdle, enabled]);
  return { isIdle };
}

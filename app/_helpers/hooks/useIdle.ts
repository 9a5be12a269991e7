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
    const restart = () => {
      window.clearTimeout(timer);
      timer = window.setTimeout(() => setIdle(true), timeToIdle);
      setIdle(false);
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

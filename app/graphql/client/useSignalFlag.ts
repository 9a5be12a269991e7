import { useCallback, useEffect, useRef, useState } from 'react';

const UP = 2000;

/**
 * Turns live signals into a flag; a screen loads its list again whenever the flag rises. It falls 2000 ms after the
 * last signal, and rises once more when there was another signal meanwhile, which the load may have missed.
 */
export function useSignalFlag() {
  const [isUp, setUp] = useState(false);
  const timer = useRef(0);
  const hasMissed = useRef(false);

  const raise = useCallback(() => {
    hasMissed.current = timer.current !== 0;
    window.clearTimeout(timer.current);
    setUp(true);
    timer.current = window.setTimeout(() => {
      timer.current = 0;
      setUp(false);
    }, UP);
  }, []);

  useEffect(() => {
    if (isUp || !hasMissed.current) return;
    hasMissed.current = false;
    raise();
  }, [isUp, raise]);

  useEffect(() => () => window.clearTimeout(timer.current), []);
  return [isUp, raise] as const;
}

import { useCallback, useEffect, useRef, useState } from 'react';

const FLAG_TIME = 2000;

/**
 * Turns the events of a subscription into a flag that tells a list to load again. It falls 2000 ms after the last
 * event. What the list loaded when it rose may lack the later events, so after those it rises once more.
 */
export function useUpdateRefetchState<Event extends object>({
  data,
  key,
}: {
  data: Event | undefined;
  key: keyof Event;
}) {
  const [shouldRefetch, setShouldRefetch] = useState(false);
  const flag = useRef({ isUp: false, hasMissed: false, timer: 0 });

  const raise = useCallback(() => {
    window.clearTimeout(flag.current.timer);
    flag.current.isUp = true;
    flag.current.timer = window.setTimeout(() => {
      flag.current.isUp = false;
      setShouldRefetch(false);
    }, FLAG_TIME);
    setShouldRefetch(true);
  }, []);

  useEffect(() => {
    if (!data?.[key]) return;
    flag.current.hasMissed = flag.current.isUp;
    raise();
  }, [data, key, raise]);

  useEffect(() => {
    if (shouldRefetch || !flag.current.hasMissed) return;
    flag.current.hasMissed = false;
    raise();
  }, [shouldRefetch, raise]);

  useEffect(() => () => window.clearTimeout(flag.current.timer), []);
  return { shouldRefetch };
}

import { useReconnection } from 'app/graphql/client/reconnection';
import { useCallback, useEffect, useRef, useState } from 'react';

const UP = 2000;

/**
 * Turns the events of a subscription into a flag; a screen loads its list again whenever the flag rises. It falls 2000
 * ms after the last event, and rises once more when there was another event meanwhile, which the load may have missed.
 * After a lost connection it rises too, since events were lost with it.
 *
 * The subscription needs the fetch policy "no-cache": the cache hands out one object for all events that are alike, and
 * the second of them would go unnoticed.
 */
export function useUpdateRefetchState<Event extends object>({
  data,
  key,
}: {
  data: Event | undefined;
  key: keyof Event;
}) {
  const [shouldRefetch, setShouldRefetch] = useState(false);
  const timer = useRef(0);
  const hasMissed = useRef(false);

  const raise = useCallback(() => {
    hasMissed.current = timer.current !== 0;
    window.clearTimeout(timer.current);
    setShouldRefetch(true);
    timer.current = window.setTimeout(() => {
      timer.current = 0;
      setShouldRefetch(false);
    }, UP);
  }, []);

  useEffect(() => {
    if (data?.[key]) raise();
  }, [data, key, raise]);
  useReconnection(raise);

  useEffect(() => {
    if (shouldRefetch || !hasMissed.current) return;
    hasMissed.current = false;
    raise();
  }, [shouldRefetch, raise]);

  useEffect(() => () => window.clearTimeout(timer.current), []);
  return { shouldRefetch };
}

import { useReconnection } from 'app/graphql/client/reconnection';
import { useCallback, useEffect, useRef, useState } from 'react';

const FLAG_DURATION = 2000;

/**
 * Turns events of a subscription into a flag that tells a screen to refetch its list whenever it becomes true. It
 * resets 2000 ms after the last event, and becomes true once more if there was another event in that time, which the
 * refetch may have missed. It also becomes true after a lost connection, since events were missed.
 * The subscription needs the fetch policy "no-cache": the cache returns the same object for identical events, so the
 * second one would go unnoticed.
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

  const setFlag = useCallback(() => {
    hasMissed.current = timer.current !== 0;
    window.clearTimeout(timer.current);
    setShouldRefetch(true);
    timer.current = window.setTimeout(() => {
      timer.current = 0;
      setShouldRefetch(false);
    }, FLAG_DURATION);
  }, []);

  useEffect(() => {
    if (data?.[key]) setFlag();
  }, [data, key, setFlag]);
  useReconnection(setFlag);

  useEffect(() => {
    if (shouldRefetch || !hasMissed.current) return;
    hasMissed.current = false;
    setFlag();
  }, [shouldRefetch, setFlag]);

  useEffect(() => () => window.clearTimeout(timer.current), []);
  return { shouldRefetch };
}

import { useSignalFlag } from 'app/graphql/client/useSignalFlag';
import { useEffect } from 'react';

/**
 * Turns the events of a subscription into a flag that tells a list to load again. The subscription needs the fetch
 * policy "no-cache": the cache hands out one object for all events that are alike, and the second of them would go
 * unnoticed.
 */
export function useUpdateRefetchState<Event extends object>({
  data,
  key,
}: {
  data: Event | undefined;
  key: keyof Event;
}) {
  const [shouldRefetch, raise] = useSignalFlag();
  useEffect(() => {
    if (data?.[key]) raise();
  }, [data, key, raise]);
  return { shouldRefetch };
}

/*
 * Loads one mini app's details for a list row and keeps either the details or the failure in
 * state. A new row object or account starts a fetch, which aborts the one before it, and the
 * returned fetchDetails runs the same path on demand.
 */
import { phrase } from 'app/_helpers/phrase';
import { checkedRequest } from 'app/_helpers/request';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { MiniAppDetail, MiniAppRow } from './miniApps';

export async function requestMiniAppDetail(accountId: string, id: number, signal?: AbortSignal) {
  const address = `/apps/${accountId}/platform/${id}.json`;
  const body = await checkedRequest<{ app?: Partial<MiniAppDetail> }>(address, { signal });
  const { metadata } = body?.app ?? {};
  if (!metadata) throw new Error(phrase('encountered_error'));
  return { ...body?.app, metadata } satisfies MiniAppDetail;
}

/** The details of an app. They are refetched whenever the list is. */
export function useMiniAppDetail(row: MiniAppRow, accountId: string) {
  // Each answer replaces the whole state, so a success clears the earlier failure and a failure
  // clears the earlier details.
  const [state, setAnswer] = useState<{ detail?: MiniAppDetail; failure?: Error }>({});
  const latest = useRef<AbortController>(undefined);
  const { id } = row;

  const fetchDetails = useCallback(async () => {
    latest.current?.abort();
    latest.current = new AbortController();
    // Kept in a local, because latest.current may belong to a newer call by the time this one
    // settles.
    const { signal } = latest.current;
    try {
      const detail = await requestMiniAppDetail(accountId, id, signal);
      if (!signal.aborted) setAnswer({ detail });
    } catch (error) {
      if (!signal.aborted) setAnswer({ failure: error as Error });
    }
  }, [accountId, id]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new row means that the list was refetched
  useEffect(() => {
    void fetchDetails();
    return () => latest.current?.abort();
  }, [row, fetchDetails]);
  return { ...state, fetchDetails };
}

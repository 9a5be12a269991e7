/** Unread posts by key: "l" and a room's id, `zh` home feed, `zpp` private posts, `znf` notifications. */
export type UnreadCountMap = Readonly<Record<string, number>>;

/** Parses the server's counts, and drops values that aren't numbers. */
export function readCounts(response: unknown): UnreadCountMap {
  const counts = Object.entries(response ?? {}).filter(([, count]) => typeof count === 'number');
  return Object.fromEntries(counts);
}

/** The counts, with the number of the request that each came from. */
export interface CountLedger {
  counts: UnreadCountMap;
  requests: Readonly<Record<string, number>>;
}

export const EMPTY_LEDGER: CountLedger = { counts: {}, requests: {} };

interface CountAnswer {
  counts: UnreadCountMap;
  /** Requests are numbered in the order in which they were sent. */
  request: number;
  /** Whether the response contains all counts, so that missing ones are removed. */
  isWhole: boolean;
}

/**
 * Merges a response into the counts. Responses can arrive out of order, so a count from a later request stays. The
 * home feed's total is the sum of its rooms, unless the server has just counted everything.
 */
export function mergeCounts(
  ledger: CountLedger,
  { counts, request, isWhole }: CountAnswer,
  homefeedRoomIds: readonly number[],
): CountLedger {
  const isKept = (key: string) => {
    const setBy = ledger.requests[key] ?? 0;
    return setBy > request || (!isWhole && !(key in counts));
  };
  const kept = Object.keys(ledger.counts).filter((key) => key !== 'zh' && isKept(key));
  const merged: Record<string, number> = { ...counts };
  const requests = Object.fromEntries(Object.keys(counts).map((key) => [key, request]));
  for (const key of kept) {
    merged[key] = ledger.counts[key] ?? 0;
    requests[key] = ledger.requests[key] ?? 0;
  }
  if (!isWhole || kept.length > 0) {
    merged.zh = homefeedRoomIds.reduce((sum, id) => sum + (merged[`l${id}`] ?? 0), 0);
  }
  return { counts: merged, requests };
}

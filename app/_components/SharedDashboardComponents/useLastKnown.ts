import { useState } from 'react';

/**
 * The totals above a list, which stay while the list is asked for with another filter. They end with the `subject` that
 * they are the totals of: of another room, those of the last one would be wrong.
 */
export function useLastKnown<Totals>(totals: Totals | undefined, subject = '') {
  const [known, setKnown] = useState({ totals, subject });
  // A hook still has the last room's answer when the address already names the next.
  if (totals !== undefined && totals !== known.totals) {
    setKnown({ totals, subject });
    return totals;
  }
  return known.subject === subject ? known.totals : undefined;
}

import { useState } from 'react';

/**
 * Keeps the totals above a list while the list loads with another filter. They reset with `subject`, since the totals
 * of another room would be wrong.
 */
export function useLastKnown<Totals>(totals: Totals | undefined, subject = '') {
  const [known, setKnown] = useState({ totals, subject });
  // After a change of the URL, the hook still returns the previous room's data.
  if (totals !== undefined && totals !== known.totals) {
    setKnown({ totals, subject });
    return totals;
  }
  return known.subject === subject ? known.totals : undefined;
}

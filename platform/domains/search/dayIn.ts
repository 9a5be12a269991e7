import { memoize } from 'es-toolkit';

// A search filters thousands of events, and creating a format takes much longer than using it.
const formatIn = memoize((timeZone: string) => new Intl.DateTimeFormat('sv-SE', { timeZone }));

/** The date of a time in a time zone, as year-month-day. Unknown time zones count as UTC. */
export function dayIn(timeZone: string | undefined, seconds: number) {
  const moment = seconds * 1000;
  try {
    return formatIn(timeZone || 'UTC').format(moment);
  } catch {
    return formatIn('UTC').format(moment);
  }
}

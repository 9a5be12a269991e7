/** The date of a time in a time zone, as year-month-day. Unknown time zones count as UTC. */
export function dayIn(timeZone: string | undefined, seconds: number) {
  const moment = seconds * 1000;
  try {
    return new Intl.DateTimeFormat('sv-SE', { timeZone: timeZone || 'UTC' }).format(moment);
  } catch {
    return new Intl.DateTimeFormat('sv-SE', { timeZone: 'UTC' }).format(moment);
  }
}

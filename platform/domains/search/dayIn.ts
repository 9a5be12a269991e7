/** The day that a moment falls on in a time zone, as year-month-day. An unknown zone counts as UTC. */
export function dayIn(timeZone: string | undefined, seconds: number) {
  const moment = seconds * 1000;
  try {
    return new Intl.DateTimeFormat('sv-SE', { timeZone: timeZone || 'UTC' }).format(moment);
  } catch {
    return new Intl.DateTimeFormat('sv-SE', { timeZone: 'UTC' }).format(moment);
  }
}

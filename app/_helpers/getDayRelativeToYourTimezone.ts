/** Midnight, on this device, of the day that the moment falls on where the event was made. */
export function getDayRelativeToYourTimezone(timestamp: number, creatorTimezone?: string | null) {
  const [year = 0, month = 1, day = 1] = dayFormat(creatorTimezone)
    .format(timestamp * 1000)
    .split('-')
    .map(Number);
  return new Date(year, month - 1, day);
}

/** Writes year-month-day. */
function dayFormat(timeZone?: string | null) {
  try {
    return new Intl.DateTimeFormat('en-CA', { timeZone: timeZone || 'UTC' });
  } catch {
    return new Intl.DateTimeFormat('en-CA', { timeZone: 'UTC' });
  }
}

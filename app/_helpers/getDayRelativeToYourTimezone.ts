/** Midnight on this device for the calendar day of the timestamp in the creator's time zone. */
export function getDayRelativeToYourTimezone(timestamp: number, creatorTimezone?: string | null) {
  const [year = 0, month = 1, day = 1] = dayFormat(creatorTimezone)
    .format(timestamp * 1000)
    .split('-')
    .map(Number);
  return new Date(year, month - 1, day);
}

const formats = new Map<string, Intl.DateTimeFormat>();

/**
 * Formats year-month-day. Since 2022 browsers do so for the Swedish locale, but not for the Canadian one. Cached,
 * since creating a formatter is slow.
 */
function dayFormat(timeZone?: string | null) {
  const zone = timeZone || 'UTC';
  const format = formats.get(zone) ?? makeFormat(zone);
  formats.set(zone, format);
  return format;
}

function makeFormat(timeZone: string) {
  try {
    return new Intl.DateTimeFormat('sv-SE', { timeZone });
  } catch {
    return new Intl.DateTimeFormat('sv-SE', { timeZone: 'UTC' });
  }
}

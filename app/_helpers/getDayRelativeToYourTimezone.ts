/** Midnight, on this device, of the day that the moment falls on where the event was made. */
export function getDayRelativeToYourTimezone(timestamp: number, creatorTimezone?: string | null) {
  const [year = 0, month = 1, day = 1] = dayFormat(creatorTimezone)
    .format(timestamp * 1000)
    .split('-')
    .map(Number);
  return new Date(year, month - 1, day);
}

const formats = new Map<string, Intl.DateTimeFormat>();

/**
 * Writes year-month-day; browsers of late 2022 do so for Sweden, but not for Canada. Kept, since making one takes longer
 * than all the writing.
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

import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { useMemo } from 'react';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(advancedFormat);

/** Formats a time in seconds, in the given time zone or the device's. */
export function useFormatTimestamp(
  timestamp: number | null | undefined,
  format: string,
  timeZone?: string | null,
) {
  return useMemo(() => {
    if (!timestamp) return '';
    const time = dayjs.unix(timestamp);
    return timeZone && isKnown(timeZone) ? formatIn(timeZone, time, format) : time.format(format);
  }, [timestamp, format, timeZone]);
}

/**
 * The date library would convert the zone's time to the device's clock, which skips an hour when daylight saving time
 * starts.
 */
function formatIn(timeZone: string, time: dayjs.Dayjs, format: string) {
  const clock = time.toDate().toLocaleString('sv-SE', { timeZone });
  const zone = time
    .toDate()
    .toLocaleTimeString('en-US', { timeZone, timeZoneName: 'short' })
    .split(/\s/)
    .at(-1);
  return dayjs.utc(clock).format(format.replace('z', `[${zone}]`));
}

function isKnown(timeZone: string) {
  try {
    return Boolean(new Intl.DateTimeFormat('en-US', { timeZone }));
  } catch {
    return false;
  }
}

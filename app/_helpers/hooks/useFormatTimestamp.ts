import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { useMemo } from 'react';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(advancedFormat);

/** A time in seconds as text, in the given time zone or else the device's. */
export function useFormatTimestamp(
  timestamp: number | null | undefined,
  format: string,
  timeZone?: string | null,
) {
  return useMemo(() => {
    if (!timestamp) return '';
    const time = dayjs.unix(timestamp);
    return (timeZone ? time.tz(timeZone) : time).format(format);
  }, [timestamp, format, timeZone]);
}

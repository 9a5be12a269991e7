import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/**
 * Formats a time in seconds as relative to now, and as a date after a month. Only updates when the component renders.
 */
export function useFormatRelativeTime(timestamp: number) {
  const time = dayjs.unix(timestamp);
  const days = dayjs().diff(time, 'day');
  if (days < 30) return time.fromNow();
  return time.format(days < 365 ? 'MMMM D' : 'MMMM D, YYYY');
}

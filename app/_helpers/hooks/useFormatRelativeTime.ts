import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago a time in seconds is; after a month its date. A plain function: render again to let it advance. */
export function useFormatRelativeTime(timestamp: number) {
  const time = dayjs.unix(timestamp);
  const days = dayjs().diff(time, 'day');
  if (days < 30) return time.fromNow();
  return time.format(days < 365 ? 'MMMM D' : 'MMMM D, YYYY');
}

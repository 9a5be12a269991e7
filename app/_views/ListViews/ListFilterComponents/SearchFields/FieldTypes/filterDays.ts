import dayjs from 'dayjs';

const FORMAT = 'YYYY-MM-DD';

export const writeDay = (day: Date) => dayjs(day).format(FORMAT);

/**
 * Parses a day as local time, so that it is the same day in every time zone. Returns null for an open end or an
 * invalid date.
 */
export function readDay(text: unknown) {
  const day = dayjs(`${text || '*'}T00:00`);
  return day.isValid() ? day.toDate() : null;
}

import dayjs from 'dayjs';

const FORMAT = 'YYYY-MM-DD';

export const writeDay = (day: Date) => dayjs(day).format(FORMAT);

/** The same day in every time zone; nothing for an end that is open or no day at all. */
export function readDay(text: unknown) {
  const day = dayjs(`${text || '*'}T00:00`);
  return day.isValid() ? day.toDate() : null;
}

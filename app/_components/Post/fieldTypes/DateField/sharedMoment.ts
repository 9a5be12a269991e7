/**
 * Returns the timestamp, in milliseconds, that is stored for a date. It falls on the same date in all time zones from
 * Honolulu to Auckland, and always on that date in the author's own.
 */
export function toSharedMoment(day: Date) {
  const [year, month, date] = [day.getFullYear(), day.getMonth(), day.getDate()] as const;
  const firstMinute = new Date(year, month, date).getTime();
  const lastMinute = new Date(year, month, date, 23, 59).getTime();
  return Math.min(Math.max(Date.UTC(year, month, date, 10, 30), firstMinute), lastMinute);
}

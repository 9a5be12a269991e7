/** Returns the time, in milliseconds, at which a date is stored. From Honolulu to Auckland, it falls on that date. */
export function toSharedMoment(day: Date) {
  const [year, month, date] = [day.getFullYear(), day.getMonth(), day.getDate()] as const;
  const firstMinute = new Date(year, month, date).getTime();
  const lastMinute = new Date(year, month, date, 23, 59).getTime();
  return Math.min(Math.max(Date.UTC(year, month, date, 10, 30), firstMinute), lastMinute);
}

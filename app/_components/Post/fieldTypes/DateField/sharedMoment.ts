/** The moment in milliseconds that stands for a day: on it, clocks from Honolulu to Auckland show that day. */
export function toSharedMoment(day: Date) {
  const [year, month, date] = [day.getFullYear(), day.getMonth(), day.getDate()] as const;
  const firstMinute = new Date(year, month, date).getTime();
  const lastMinute = new Date(year, month, date, 23, 59).getTime();
  return Math.min(Math.max(Date.UTC(year, month, date, 10, 30), firstMinute), lastMinute);
}

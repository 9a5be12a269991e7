/** The period that one page of a calendar shows. */
export type PageType = 'day' | 'month' | 'week';

const DAY = 24 * 3600 * 1000;

/**
 * Returns the midnight of a date, or of one that is some days later. Adding 24 hours would be wrong when the clocks
 * change.
 */
export const dayAfter = (date: Date, days = 0) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

const weekStart = (date: Date) => dayAfter(date, -date.getDay());

export const daysBetween = (first: Date, last: Date) =>
  Math.round((dayAfter(last).getTime() - dayAfter(first).getTime()) / DAY);

function firstDayOf(date: Date, type: PageType) {
  if (type === 'month') return new Date(date.getFullYear(), date.getMonth(), 1);
  return type === 'week' ? weekStart(date) : dayAfter(date);
}

/** Returns the first day of the page that is this many pages later, or earlier if negative. */
export function turnPage(date: Date, type: PageType, pages: number) {
  const first = firstDayOf(date, type);
  if (type === 'month') return new Date(first.getFullYear(), first.getMonth() + pages, 1);
  return dayAfter(first, type === 'week' ? 7 * pages : pages);
}

export function daysOf(date: Date, type: PageType) {
  const first = firstDayOf(date, type);
  const count = daysBetween(first, turnPage(date, type, 1));
  return Array.from({ length: count }, (_, index) => dayAfter(first, index));
}

/** Returns the first days of all weeks that overlap the month. */
export function weeksOf(date: Date) {
  const first = weekStart(firstDayOf(date, 'month'));
  const count = Math.ceil(daysBetween(first, turnPage(date, 'month', 1)) / 7);
  return Array.from({ length: count }, (_, index) => dayAfter(first, 7 * index));
}

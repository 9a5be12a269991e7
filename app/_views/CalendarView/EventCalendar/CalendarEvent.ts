import dayjs from 'dayjs';
import { dayAfter } from './days';

/** The fields of an event that calendars use. */
export interface CalendarEvent {
  id: number;
  text: string;
  allDay: boolean;
  start: Date;
  end: Date;
  color: string;
  room?: { name?: string | null } | null;
}

/** The last moment of an event. One that ends at midnight isn't part of the next day. */
export const lastMomentOf = ({ start, end }: Pick<CalendarEvent, 'end' | 'start'>) =>
  Math.max(start.getTime(), end.getTime() - 1);

/** Returns the events of a number of days, all-day events first, then by start. */
export function eventsIn(events: readonly CalendarEvent[], first: Date, days: number) {
  const from = first.getTime();
  const to = dayAfter(first, days).getTime();
  return events
    .filter((event) => event.start.getTime() < to && lastMomentOf(event) >= from)
    .sort((a, b) => Number(b.allDay) - Number(a.allDay) || a.start.getTime() - b.start.getTime());
}

/** Returns the event's start and end times on this day, or undefined if it takes the whole day. */
export function timeOn(day: Date, { allDay, start, end }: Pick<CalendarEvent, 'allDay' | 'end' | 'start'>) {
  const nextDay = dayAfter(day, 1);
  if (allDay || (start <= day && end >= nextDay)) return undefined;
  const write = (time: Date) => dayjs(time).format('h:mm A');
  if (start.getTime() === end.getTime()) return write(start);
  return `${start >= day ? write(start) : ''} – ${end <= nextDay ? write(end) : ''}`.trim();
}

import dayjs from 'dayjs';
import { dayAfter } from './days';

/** What a calendar has to know of an event. */
export interface CalendarEvent {
  id: number;
  text: string;
  allDay: boolean;
  start: Date;
  end: Date;
  color: string;
  room?: { name?: string | null } | null;
}

/** The last moment that is part of it; at midnight, the evening before. */
export const lastMomentOf = ({ start, end }: Pick<CalendarEvent, 'end' | 'start'>) =>
  Math.max(start.getTime(), end.getTime() - 1);

/** The events that touch some days, in their order. */
export function eventsIn(events: readonly CalendarEvent[], first: Date, days: number) {
  const from = first.getTime();
  const to = dayAfter(first, days).getTime();
  return events
    .filter((event) => event.start.getTime() < to && lastMomentOf(event) >= from)
    .sort((a, b) => Number(b.allDay) - Number(a.allDay) || a.start.getTime() - b.start.getTime());
}

/** When it begins and ends, as far as that is on this day; undefined if it takes the whole day. */
export function timeOn(day: Date, { allDay, start, end }: Pick<CalendarEvent, 'allDay' | 'end' | 'start'>) {
  const nextDay = dayAfter(day, 1);
  if (allDay || (start <= day && end >= nextDay)) return undefined;
  const write = (time: Date) => dayjs(time).format('h:mm A');
  if (start.getTime() === end.getTime()) return write(start);
  return `${start >= day ? write(start) : ''} – ${end <= nextDay ? write(end) : ''}`.trim();
}

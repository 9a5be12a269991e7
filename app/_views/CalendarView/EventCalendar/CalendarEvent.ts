import { dayAfter } from './days';

/** What a calendar has to know of an event. */
export interface CalendarEvent {
  id: number;
  text: string;
  allDay: boolean;
  start: Date;
  end: Date;
  color: string;
  room: { name?: string | null };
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

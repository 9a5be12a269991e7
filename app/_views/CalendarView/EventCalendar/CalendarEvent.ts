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

/** The day on which it ends; midnight still belongs to the evening before. */
export const lastDayOf = ({ start, end }: Pick<CalendarEvent, 'end' | 'start'>) =>
  dayAfter(end > start ? new Date(end.getTime() - 1) : start);

/** The events that touch some days, in their order. */
export function eventsIn(events: readonly CalendarEvent[], first: Date, days: number) {
  const end = dayAfter(first, days);
  return events
    .filter((event) => event.start < end && lastDayOf(event) >= first)
    .sort((a, b) => Number(b.allDay) - Number(a.allDay) || a.start.getTime() - b.start.getTime());
}

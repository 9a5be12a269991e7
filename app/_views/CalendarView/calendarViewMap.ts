/*
 * Maps each view to what EventCalendar shows: a month grid alone, a week's strip above its list,
 * or only the list of a day or, for the list view, a month.
 */
import { CalendarViewType } from 'app/plugins/CalendarDefaultView/types';
import type { CalendarViewOptions } from './EventCalendar/EventCalendar';

/** The position of each view among the tabs. */
export enum CalViewIndex {
  month = 0,
  week = 1,
  day = 2,
  list = 3,
}

export const calendarViewMap: Record<CalendarViewType, CalendarViewOptions> = {
  [CalendarViewType.month]: { calendar: { type: 'month' } },
  [CalendarViewType.week]: { calendar: { type: 'week' }, eventList: { type: 'week' } },
  [CalendarViewType.day]: { eventList: { type: 'day' } },
  [CalendarViewType.list]: { eventList: { type: 'month' } },
};

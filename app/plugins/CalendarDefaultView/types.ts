export enum CalendarViewType {
  month = 'month',
  week = 'week',
  day = 'day',
  list = 'list',
}

/** Which calendars open in the selected view. */
export enum LocationType {
  all = 'all',
  /** The calendar of all rooms. */
  main = 'main',
  room = 'room',
}

export enum CalendarViewType {
  month = 'month',
  week = 'week',
  day = 'day',
  list = 'list',
}

/** Which calendars open in the chosen view. */
export enum LocationType {
  all = 'all',
  /** That of all rooms. */
  main = 'main',
  room = 'room',
}

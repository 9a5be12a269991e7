import { getDayRelativeToYourTimezone } from 'app/_helpers/getDayRelativeToYourTimezone';
import dayjs from 'dayjs';

/** When an event takes place, as posts are saved with it. Times are in Unix seconds. */
export interface EventDatetimeValue {
  /** Start and end are then the midnights, in the time zone below, that begin the first and the last day. */
  allDayChecked: boolean;
  start_datetime: number;
  end_datetime?: number | null;
  /** Where the event was last edited. */
  creator_timezone: string;
  /** Nobody can cancel on the last day before the start. */
  lockout: boolean;
  /** Minutes before the start; -1 where no alert has been chosen. */
  reminders: number[];
}

/** Read each time, since a laptop can travel while the page stays open. */
const getTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

/** The start and end on this device's clock. Whole days are the same days everywhere, and begin here at midnight. */
export function getEventTimes({
  allDayChecked,
  start_datetime,
  end_datetime,
  creator_timezone,
}: Pick<EventDatetimeValue, 'start_datetime'> & Partial<EventDatetimeValue>) {
  const toDate = (seconds: number) =>
    allDayChecked && seconds
      ? getDayRelativeToYourTimezone(seconds, creator_timezone)
      : new Date(seconds * 1000);
  return { start: toDate(start_datetime), end: end_datetime ? toDate(end_datetime) : null };
}

const toSeconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** What the editor starts from. A new event begins at the next quarter of an hour. */
export function getInitialState({
  savedValue,
}: {
  savedValue?: EventDatetimeValue | null;
}): EventDatetimeValue {
  if (savedValue) {
    const { start, end } = getEventTimes(savedValue);
    return {
      ...savedValue,
      start_datetime: toSeconds(start),
      end_datetime: end && toSeconds(end),
      creator_timezone: getTimeZone(),
      reminders: (savedValue.reminders ?? []).map((minutes) => Number.parseInt(String(minutes), 10)),
    };
  }
  const now = dayjs();
  return {
    allDayChecked: false,
    start_datetime: now
      .minute(Math.ceil(now.minute() / 15) * 15)
      .second(0)
      .unix(),
    end_datetime: null,
    creator_timezone: getTimeZone(),
    lockout: false,
    reminders: [-1],
  };
}

interface DayChange {
  allDayChecked: boolean;
  datetime?: number | null;
  /** When it was before the days became whole ones. */
  time?: number | null;
}

/** Moves a date to the midnight that begins its day, or on its day back to the hour and minute that it had. */
export function getDatetime({ allDayChecked, datetime, time }: DayChange) {
  if (!datetime) return undefined;
  const midnight = dayjs.unix(datetime).startOf('day');
  if (allDayChecked) return midnight.unix();
  if (!time) return datetime;
  const clock = dayjs.unix(time);
  return midnight.hour(clock.hour()).minute(clock.minute()).unix();
}

import { getDayRelativeToYourTimezone } from 'app/_helpers/getDayRelativeToYourTimezone';
import dayjs from 'dayjs';

/** The value of an event's date field. Times are in Unix seconds. */
export interface EventDatetimeValue {
  /** If set, start and end are midnights in `creator_timezone`, at which the first and the last day begin. */
  allDayChecked: boolean;
  start_datetime: number;
  end_datetime?: number | null;
  /** The time zone in which the event was last edited. */
  creator_timezone: string;
  /** Prevents cancellations during the last day before the start. */
  lockout: boolean;
  /** Minutes before the start; -1 if no reminder is selected. */
  reminders: number[];
}

/** Read each time, since a laptop can travel while the page stays open. */
const getTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

/**
 * The start and end in the device's time zone. All-day events keep their dates everywhere and start at local
 * midnight.
 */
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

/** The editor's initial value. A new event starts at the next quarter of an hour. */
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
  /** The time before `allDayChecked` was set. */
  time?: number | null;
}

/** Moves a date to the midnight at which its day begins, or back to its previous time of day. */
export function getDatetime({ allDayChecked, datetime, time }: DayChange) {
  if (!datetime) return undefined;
  const midnight = dayjs.unix(datetime).startOf('day');
  if (allDayChecked) return midnight.unix();
  if (!time) return datetime;
  const clock = dayjs.unix(time);
  return midnight.hour(clock.hour()).minute(clock.minute()).unix();
}

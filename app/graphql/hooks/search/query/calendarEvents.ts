import type { SearchForEventsQuery } from '__generated__/operations';
import { getDayRelativeToYourTimezone } from 'app/_helpers/getDayRelativeToYourTimezone';
import { compact, differenceBy, keyBy, orderBy, partition, uniqBy } from 'es-toolkit';

type Event = SearchForEventsQuery['searchForEvents'][number];
type Room = Event['room'];

/** The result of one request. */
interface LoadedMonth {
  request: string;
  /** Some servers send null for an empty list. */
  events: readonly Event[] | null;
  /** When the request was sent. Zero for results of an earlier visit, which any new response replaces. */
  asked: number;
}

interface LoadedEvents {
  /** The latest request first. */
  responses: readonly LoadedMonth[];
  /** In the order in which they were first found, which determines their colors. */
  rooms: readonly Room[];
}

/**
 * Replaces the result of an earlier identical request, and keeps the other months. An event that is missing from it
 * was deleted or moved, so it is removed from the other months, too, unless they were fetched later.
 */
export function mergeEvents({ responses, rooms }: LoadedEvents, response: LoadedMonth): LoadedEvents {
  const { request, events, asked } = response;
  const [[before], others] = partition(responses, (loaded) => loaded.request === request);
  if (before && before.asked >= asked) return { responses, rooms };
  const gone = keyBy(
    differenceBy(before?.events ?? [], events ?? [], ({ id }) => id),
    ({ id }) => id,
  );
  const isGone = ({ id, startTimestamp, endTimestamp }: Event) =>
    gone[id]?.startTimestamp === startTimestamp && gone[id].endTimestamp === endTimestamp;
  const found = compact([...rooms, ...(events ?? []).map(({ room }) => room)]);
  const otherAnswers = others.map((other) => ({
    ...other,
    events: other.events?.filter((event) => !isGone(event)) ?? null,
  }));
  return {
    responses: orderBy([response, ...otherAnswers], ['asked'], ['desc']),
    // Keeps the order, but takes the latest name.
    rooms: [...new Map(found.map((room) => [room.id, room])).values()],
  };
}

/** The events in the device's time zone, and the calendar's legend. */
export function toCalendar({ responses, rooms }: LoadedEvents, colors: readonly string[]) {
  const eventRooms = rooms.map((room, index) => ({ ...room, color: colors[index % colors.length] ?? '' }));
  const colorOf = new Map(eventRooms.map(({ id, color }) => [id, color]));
  const events = uniqBy(
    responses
      .flatMap((response) => response.events ?? [])
      .filter(({ startTimestamp }) => startTimestamp !== null),
    ({ id }) => id,
  );
  const allEvents = events.map((event) => ({
    ...event,
    ...timesOf(event),
    color: colorOf.get(event.room?.id) ?? '',
  }));
  return { allEvents, eventRooms };
}

function timesOf({ allDay, startTimestamp, endTimestamp, creatorTimezone }: Event) {
  const lastTimestamp = endTimestamp ?? startTimestamp;
  if (!allDay) return { start: new Date(startTimestamp * 1000), end: new Date(lastTimestamp * 1000) };
  const start = getDayRelativeToYourTimezone(startTimestamp, creatorTimezone);
  const end = getDayRelativeToYourTimezone(lastTimestamp, creatorTimezone);
  end.setHours(23, 59, 59, 999);
  return { start, end };
}

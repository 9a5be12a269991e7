import type { SearchForEventsQuery } from '__generated__/operations';
import { getDayRelativeToYourTimezone } from 'app/_helpers/getDayRelativeToYourTimezone';
import { compact, differenceBy, keyBy, orderBy, partition, uniqBy } from 'es-toolkit';

type Event = SearchForEventsQuery['searchForEvents'][number];
type Room = Event['room'];

/** What one request found, by what it asked for. */
interface Answer {
  request: string;
  /** Some servers say null where there are none. */
  events: readonly Event[] | null;
  /** When. Zero for what is left of an earlier visit: every answer of this one knows better. */
  asked: number;
}

interface LoadedEvents {
  /** The last one that was asked for comes first. */
  answers: readonly Answer[];
  /** In the order in which they were first seen, which gives them their colours. */
  rooms: readonly Room[];
}

/**
 * Takes up an answer in place of the older one to the same request; other months stay. An event that it no longer has
 * was deleted or moved, so other months let go of it too, unless they know where it is now.
 */
export function takeUpEvents({ answers, rooms }: LoadedEvents, answer: Answer): LoadedEvents {
  const { request, events, asked } = answer;
  const [[before], others] = partition(answers, (held) => held.request === request);
  if (before && before.asked >= asked) return { answers, rooms };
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
    answers: orderBy([answer, ...otherAnswers], ['asked'], ['desc']),
    // Each keeps its place, but may have another name by now.
    rooms: [...new Map(found.map((room) => [room.id, room])).values()],
  };
}

/** The events as a calendar shows them on this device, and its legend. */
export function toCalendar({ answers, rooms }: LoadedEvents, colors: readonly string[]) {
  const eventRooms = rooms.map((room, index) => ({ ...room, color: colors[index % colors.length] ?? '' }));
  const colorOf = new Map(eventRooms.map(({ id, color }) => [id, color]));
  const events = uniqBy(
    answers.flatMap((answer) => answer.events ?? []).filter(({ startTimestamp }) => startTimestamp !== null),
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

import type { EventSearchInput } from '../../../__generated__/operations';
import { type Context, now } from '../../context';
import { READABLE, readableBy } from '../posts/rights';
import type { Post } from '../posts/tables';
import { roomRecord } from '../rooms/records';
import { requireRoom } from '../rooms/rights';

/** The value of an event's date field. */
export interface EventTime {
  start_datetime: number;
  end_datetime: number | null;
  allDayChecked: boolean;
  creator_timezone?: string;
}

const DAY = 24 * 3600;

/** The month with an extra day at both ends, since it starts at a different time in each time zone. */
function monthAround(monthYear: string | null | undefined) {
  const today = new Date(now() * 1000);
  const [month = today.getUTCMonth() + 1, year = today.getUTCFullYear()] =
    monthYear?.split('-').map(Number) ?? [];
  return { start: Date.UTC(year, month - 1) / 1000 - DAY, end: Date.UTC(year, month) / 1000 + DAY };
}

/**
 * The events of a month, including those that only begin or end in it or span it, in one room or in all rooms of the
 * member.
 */
export function searchForEvents({ input }: { input?: EventSearchInput | null }, context: Context) {
  const roomId = input?.roomId ? requireRoom(context, input.roomId).id : undefined;
  return findEvents(context, { ...monthAround(input?.monthYear), roomId }).map((post) => ({
    ...eventOf(post),
    room: roomRecord(requireRoom(context, post.room_id ?? 0), context),
  }));
}

interface Wanted {
  start: number;
  end: number;
  /** Without it, all rooms of the member are searched. */
  roomId?: number;
}

export function findEvents(context: Context, { start, end, roomId }: Wanted) {
  const isInRooms = roomId
    ? { sql: 'room_id = ?', value: roomId }
    : { sql: 'room_id IN (SELECT room_id FROM room_members WHERE member_id = ?)', value: context.viewer.id };
  const begins = "json_extract(fields, '$.event_datetime.value.start_datetime')";
  const ends = `coalesce(json_extract(fields, '$.event_datetime.value.end_datetime'), ${begins})`;
  return context.database.all<Post>(
    `SELECT * FROM posts WHERE NOT draft AND NOT deleted AND NOT archived AND ${READABLE}
       AND ${isInRooms.sql} AND ${begins} < ? AND ${ends} >= ? ORDER BY ${begins}`,
    ...readableBy(context),
    isInRooms.value,
    end,
    start,
  );
}

export function eventOf(post: Post) {
  const fields = JSON.parse(post.fields) as {
    event_datetime: { value: EventTime };
    event_location?: { value?: string };
    body?: { value?: string };
  };
  const { start_datetime, end_datetime, allDayChecked, creator_timezone } = fields.event_datetime.value;
  return {
    id: post.id,
    text: post.title,
    allDay: allDayChecked,
    startTimestamp: start_datetime,
    endTimestamp: end_datetime ?? start_datetime,
    creatorTimezone: creator_timezone,
    description: fields.body?.value ?? '',
    location: fields.event_location?.value ?? '',
  };
}

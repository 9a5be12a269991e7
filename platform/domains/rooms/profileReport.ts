/*
 * Gathers three lists about one member: shared rooms, attended events and completed courses.
 * requireMember runs before any list is read. The events are limited to posts that the signed-in
 * member may read, while the responses are matched against userId.
 */
import type { Context } from '../../context';
import { requireMember } from '../members/rights';
import { READABLE, readableBy } from '../posts/rights';
import { completedCourses, roomsOf } from './lists';

/** The member's profile as a table, as far as the signed-in member may see it. */
export function getProfileReport({ userId }: { userId: number }, context: Context) {
  requireMember(context, userId);
  const row = ({ id, name }: { id: number; name: string }) => ({ loop_id: id, name });
  // Placeholders bind in text order: the values for READABLE must come before userId, whose
  // placeholder stands in the later subquery.
  return {
    sharedRooms: roomsOf(userId, context).map(row),
    attendedEvents: context.database.all(
      `SELECT title, json_extract(fields, '$.event_datetime.value.start_datetime') AS start_datetime,
         id AS post_id, room_id AS loop_id,
         (SELECT name FROM rooms WHERE id = room_id) AS loop_name, json_extract(fields, '$.alt_post_id.value') AS alt_post_id
       FROM posts WHERE type = 'event' AND NOT draft AND NOT deleted AND ${READABLE} AND id IN (
         SELECT post_id FROM responses WHERE responses.member_id = ? AND value = 'Attending')
       ORDER BY start_datetime DESC`,
      ...readableBy(context),
      userId,
    ),
    completedCourses: completedCourses(userId, context).map(row),
  };
}

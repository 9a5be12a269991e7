/*
 * Lists rooms, either all of the viewer's own or, page by page, those of a given member. The paged
 * list starts from the member's rooms that the viewer may see, and for completed courses keeps
 * only the finished ones.
 */
import type { GetListInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { pageOf, pageSizeOf } from '../../paging';
import { completedCoursesOf } from '../dashboards/courses';
import { roomRecord } from './records';
import { VISIBLE_ROOMS } from './rights';
import type { Room } from './tables';

export const listQueries = {
  // Chats and direct messages are included unless the visibility is "publicPrivate". Sorting by id
  // after the name keeps rooms of the same name in a fixed order.
  getRooms: ({ visibility }: { visibility?: string | null }, context: Context) =>
    context.database
      .all<Room>(
        `SELECT rooms.* FROM rooms JOIN room_members ON room_id = rooms.id
         WHERE member_id = ? AND NOT deleted ${visibility === 'publicPrivate' ? "AND type = 'room'" : ''}
         ORDER BY name COLLATE NOCASE, id`,
        context.viewer.id,
      )
      .map((room) => roomRecord(room, context)),

  getRoomList: ({ input }: { input: GetListInput }, context: Context) => {
    const memberId = input.id ?? context.viewer.id;
    // Any type other than "completedCourses" gives the plain room list.
    const rooms = (input.type === 'completedCourses' ? completedCourses : roomsOf)(memberId, context);
    const { shown, cursor } = pageOf(rooms, input.cursor, pageSizeOf(input));
    return { roomList: shown.map((room) => roomRecord(room, context)), cursor };
  },
};

/** The member's rooms that the signed-in member may see, without chats. */
export function roomsOf(memberId: number, { database, viewer }: Context) {
  // The first parameter picks whose rooms are listed, the second whose view limits them.
  return database.all<Room>(
    `SELECT rooms.* FROM rooms JOIN room_members ON room_id = rooms.id
     WHERE member_id = ? AND type = 'room' AND rooms.id IN ${VISIBLE_ROOMS}
     ORDER BY name COLLATE NOCASE, rooms.id`,
    memberId,
    viewer.id,
  );
}

/** The courses that the member has completed, as far as the signed-in member may see them. */
export function completedCourses(memberId: number, context: Context) {
  // Filtering roomsOf keeps its order and its limits.
  const finished = new Set(completedCoursesOf(memberId, context).map(({ id }) => id));
  return roomsOf(memberId, context).filter(({ id }) => finished.has(id));
}

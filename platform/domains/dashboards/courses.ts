/*
 * Finds courses, the people in them and their progress. One path starts from a member's
 * enrolments, the other from the courses the viewer may manage. Progress joins a list of rooms
 * with the rows from `completions`, and `isDone` decides what counts as finished.
 */
import { type Context, refuse } from '../../context';
import type { Member } from '../members/tables';
import { isAppAdmin } from '../rooms/rights';
import type { Room } from '../rooms/tables';
import { completions } from './completion';

/** A course is a room with lessons. */
const IS_COURSE = `NOT rooms.deleted AND rooms.id IN (SELECT room_id FROM folders WHERE form_type = 'training')
  ORDER BY name COLLATE NOCASE, rooms.id`;

/** The courses that the member is enrolled in. */
export function coursesOf(memberId: number, { database }: Context) {
  // `IS_COURSE` ends with its own `ORDER BY`, so it has to stay last in the statement.
  return database.all<Room>(
    `SELECT rooms.* FROM rooms JOIN room_members ON room_id = rooms.id WHERE member_id = ? AND ${IS_COURSE}`,
    memberId,
  );
}

/**
 * The courses whose learners the signed-in member may see: the ones they administer, or all of them for the app's
 * administrators.
 */
function managedCourses({ database, viewer }: Context) {
  // The first parameter is 1 for app administrators, which makes the whole bracket true for every
  // room.
  return database.all<Room>(
    `SELECT rooms.* FROM rooms WHERE (? OR rooms.id IN (
       SELECT room_id FROM room_members WHERE member_id = ? AND is_admin)) AND ${IS_COURSE}`,
    isAppAdmin(viewer) ? 1 : 0,
    viewer.id,
  );
}

/**
 * Callers get at least one course, as an empty list is refused.
 */
export function requireManagedCourses(context: Context) {
  const courses = managedCourses(context);
  return courses.length > 0 ? courses : refuse('Only those who run a course can see its learners.');
}

/**
 * The ids travel as one JSON parameter, so the SQL is the same for any number of rooms. A member
 * of several of them is listed once, and an empty list finds nobody.
 */
export function learnersOf(roomIds: readonly number[], { database }: Context) {
  return database.all<Member>(
    `SELECT * FROM members WHERE NOT disabled AND id IN (
       SELECT member_id FROM room_members WHERE room_id IN (SELECT value FROM json_each(?)))
     ORDER BY display_name COLLATE NOCASE, id`,
    JSON.stringify(roomIds),
  );
}

/**
 * A course without published lessons has 0 of 0 done and must not count as completed.
 */
export const isDone = ({ total, done }: { total: number; done: number }) => total > 0 && total === done;

/** The member's progress in each of these courses. */
export function progressIn(rooms: readonly Room[], memberId: number, context: Context) {
  // Reads the progress of all members once and filters it here, rather than running a query for
  // each course.
  const own = completions(context, 'training').filter(({ member_id }) => member_id === memberId);
  return rooms.map((course) => {
    // A course without lessons has no row, so it gets zeros and stays in the list.
    const { total, done } = own.find(({ room_id }) => room_id === course.id) ?? { total: 0, done: 0 };
    const typeSpecificProps = { totalLessons: total, lessonsCompleted: done };
    return {
      id: course.id,
      course,
      total,
      done,
      // A function, so the record is built only when it is asked for.
      item: () => ({ ...courseRecord(course), typeSpecificProps }),
    };
  });
}

export function completedCoursesOf(memberId: number, context: Context) {
  return progressIn(coursesOf(memberId, context), memberId, context)
    .filter(isDone)
    .map(({ course }) => course);
}

export function courseRecord({ id, name, icon_url }: Room) {
  return { id, name, iconUrl: icon_url };
}

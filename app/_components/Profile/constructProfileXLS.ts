/*
 * Turns a profile report into an xlsx file with three sheets and starts its download through a
 * temporary link. The two parse functions produce plain rows, which are put below a row of column
 * names and passed to makeWorkbook.
 */
import { withoutNulls } from 'app/_helpers/withoutNulls';
import type { ProfileReport } from 'app/graphql/hooks/rooms/query/useProfileReport';
import dayjs from 'dayjs';
import { makeWorkbook, type Row } from './makeWorkbook';

/**
 * Cells are matched to columns by position alone, so the order here must follow the arrays
 * returned by the parse functions.
 */
const roomsColumns = ['RoomID', 'Room Name'];
const postsColumns = ['Event Name', 'Event Date', 'PostID', 'RoomID', 'RoomName', 'UniqueID'];

/** Downloads a member's rooms, events and courses as a spreadsheet. */
export function constructProfileXLS(report: Partial<ProfileReport>) {
  // Defaults replace undefined but not null, which is why the report goes through withoutNulls
  // first.
  const { sharedRooms = [], attendedEvents = [], completedCourses = [] } = withoutNulls(report);
  const workbook = makeWorkbook({
    'Shared Rooms': [roomsColumns, ...parseRoomsData(sharedRooms)],
    'Attended Events': [postsColumns, ...parsePostsData(attendedEvents)],
    'Completed Courses': [roomsColumns, ...parseRoomsData(completedCourses)],
  });
  const link = document.createElement('a');
  link.href = URL.createObjectURL(workbook);
  link.download = 'Profile_Report.xlsx';
  link.click();
  // The browser still needs the URL for a moment.
  window.setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/**
 * Tests whether the field exists, not whether it has text, so an empty name still wins over
 * loop_name.
 */
export function parseRoomsData(rooms: ProfileReport['sharedRooms']): Row[] {
  return rooms.map((room) => [room.loop_id, 'name' in room ? room.name : room.loop_name]);
}

/**
 * The start is in Unix seconds and is formatted in the browser's time zone. Because the type is
 * tested, a start of 0 still gives a date, while a missing one gives an empty cell.
 */
export function parsePostsData(events: ProfileReport['attendedEvents']): Row[] {
  return events.map(({ title, start_datetime, post_id, loop_id, loop_name, alt_post_id }) => [
    title,
    typeof start_datetime === 'number' ? dayjs.unix(start_datetime).format('MM/DD/YYYY') : undefined,
    post_id,
    loop_id,
    loop_name,
    alt_post_id,
  ]);
}

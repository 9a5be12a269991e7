/*
 * Offers a room's member list as a CSV download in two steps. The query stores the hash of a new
 * key with the room, the member and the time, and returns a URL that contains the key. The route
 * hashes the key from the URL, finds the row and builds the list on behalf of the member who
 * asked.
 */
import type { Hono } from 'hono';
import { type Context, now, type Platform } from '../../context';
import { csv } from '../../csv';
import { hashOf, makeSecret } from '../../secrets';
import { emailText } from '../members/records';
import type { Member } from '../members/tables';
import { requireRoom, visibleRoom } from './rights';
import type { RoomMember } from './tables';

/**
 * In seconds, like now(). A URL made at 1000 still works at 1600, but not at 1601.
 */
const GOOD_FOR = 600;

/**
 * Returns a signed URL for the member list, since a browser tab sends no session keys. It expires, and works only
 * while the member may see the room.
 */
export function getRoomUsersCSV({ roomId }: { roomId: number }, context: Context) {
  requireRoom(context, roomId);
  const key = makeSecret();
  // Clears the expired keys of all rooms whenever an export is requested.
  context.database.run('DELETE FROM room_exports WHERE created < ?', now() - GOOD_FOR);
  context.database.run(
    'INSERT INTO room_exports VALUES (?, ?, ?, ?)',
    hashOf(key),
    roomId,
    context.viewer.id,
    now(),
  );
  return `${context.appOrigin}/exports/${key}/members.csv`;
}

export function serveMemberExports(app: Hono, platform: Platform) {
  const { database } = platform;
  app.get('/exports/:key/members.csv', (request) => {
    const viewer = database.one<Member & { room_id: number }>(
      `SELECT members.*, room_id FROM room_exports JOIN members ON members.id = member_id
       WHERE key = ? AND room_exports.created >= ? AND NOT disabled`,
      hashOf(request.req.param('key')),
      now() - GOOD_FOR,
    );
    // Access is checked again, as the member may have left since. An unknown or expired key, a
    // disabled member and a lost room all get the same answer.
    const room = viewer && visibleRoom({ ...platform, viewer }, viewer.room_id);
    if (!room) return request.text('This export has expired. Please request it again.', 404);
    return request.body(memberList(room.id, { ...platform, viewer }), 200, {
      'content-type': 'text/csv; charset=utf-8',
      'content-disposition': `attachment; filename="members.csv"; filename*=UTF-8''${fileName(room.name)}.csv`,
      'cache-control': 'no-store',
      'x-content-type-options': 'nosniff',
    });
  });
}

/** An apostrophe would end the file name in the header. */
function fileName(name: string) {
  return encodeURIComponent(name).replaceAll("'", '%27');
}

function memberList(roomId: number, context: Context) {
  const members = context.database
    .all<Member & RoomMember>(
      `SELECT * FROM room_members JOIN members ON members.id = member_id
       WHERE room_id = ? AND NOT disabled ORDER BY display_name`,
      roomId,
    )
    .map((member) => {
      // The order of the values must match the header row below.
      const role = member.is_admin ? 'Owner' : 'Member';
      return [member.display_name, emailText(context, member), role, member.external ? 'External' : ''];
    });
  return csv([['Name', 'Email', 'Role', 'External'], ...members]);
}

import { type Context, refuse } from '../../context';
import type { Member } from '../members/tables';
import type { Room, RoomMember } from './tables';

/**
 * SQL for the rooms that a member may see: open rooms and their own. The app's administrators see all rooms except
 * direct messages. Its parameter is the member's id.
 */
export const VISIBLE_ROOMS = `(SELECT rooms.id FROM members AS viewer JOIN rooms ON NOT deleted AND (
    NOT is_private
    OR (viewer.admin_level IN ('app', 'super') AND rooms.type != 'directMessage')
    OR EXISTS (SELECT 1 FROM room_members WHERE room_id = rooms.id AND member_id = viewer.id))
  WHERE viewer.id = ?)`;

export function visibleRoom({ database, viewer }: Pick<Context, 'viewer' | 'database'>, roomId: number) {
  return database.one<Room>(`SELECT * FROM rooms WHERE id = ? AND id IN ${VISIBLE_ROOMS}`, roomId, viewer.id);
}

export function requireRoom(context: Context, roomId: number) {
  return visibleRoom(context, roomId) ?? refuse('You don’t have access to this room.');
}

export function isAppAdmin({ admin_level }: Member) {
  return admin_level === 'app' || admin_level === 'super';
}

export function membershipOf({ database }: Pick<Context, 'database'>, roomId: number, memberId: number) {
  return database.one<RoomMember>(
    'SELECT * FROM room_members WHERE room_id = ? AND member_id = ?',
    roomId,
    memberId,
  );
}

/** Returns the room if the signed-in member belongs to it. */
export function requireOwnRoom(context: Context, roomId: number) {
  const room = requireRoom(context, roomId);
  return membershipOf(context, roomId, context.viewer.id) ? room : refuse('Join this room first.');
}

export function manages(context: Context, roomId: number) {
  return isAppAdmin(context.viewer) || membershipOf(context, roomId, context.viewer.id)?.is_admin === 1;
}

/** Returns the room if the signed-in member administers it or the app. */
export function requireRoomToManage(context: Context, roomId: number) {
  const room = requireRoom(context, roomId);
  return manages(context, roomId) ? room : refuse('Only room owners can do that.');
}

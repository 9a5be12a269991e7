import { type Context, refuse } from '../../context';
import type { Room } from './tables';

/** SQL that holds for the rooms that a member may look into: the open ones and their own. */
export const VISIBLE_ROOMS = `(SELECT id FROM rooms WHERE NOT is_private
  UNION SELECT room_id FROM room_members WHERE member_id = ?)`;

export function visibleRoom({ database, asker }: Context, roomId: number) {
  return database.one<Room>(`SELECT * FROM rooms WHERE id = ? AND id IN ${VISIBLE_ROOMS}`, roomId, asker.id);
}

export function requireRoom(context: Context, roomId: number) {
  return visibleRoom(context, roomId) ?? refuse('You have no access to this room.');
}

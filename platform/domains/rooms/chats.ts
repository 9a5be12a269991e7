/*
 * Starts group chats and opens direct messages. The chosen members are looked up before anything
 * is written; then the room is created or found, its members are added, and in a group chat the
 * viewer becomes an administrator.
 */
import type { CreateChatRoomInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { memberById } from '../members/records';
import { addMembers } from './membership';
import { roomRecord } from './records';
import { requireOwnRoom } from './rights';

/** Starts a chat with the given members. */
export function createChatRoom({ input }: { input: CreateChatRoomInput }, context: Context) {
  const { database, viewer } = context;
  // Removes repeated ids and the viewer, so choosing only oneself leaves nobody to chat with.
  const others = [...new Set(input.userIds)].filter((id) => id !== viewer.id);
  const [first, ...more] = others.map((id) => memberById(context, id));
  if (!first) return refuse('Choose someone to chat with.');
  if (input.isDM && more.length > 0) refuse('A direct message can only have one recipient.');

  const name = input.name.trim() || [first, ...more].map(({ displayName }) => displayName).join(', ');
  const roomId = input.isDM
    ? directMessageWith(first.id, context)
    : database.run("INSERT INTO rooms (name, type, is_private) VALUES (?, 'chat', 1)", name);
  // Members already in the room are skipped, so reopening a direct message adds only whoever is
  // missing.
  addMembers(context, roomId, [viewer.id, ...others]);
  if (!input.isDM) {
    database.run(
      'UPDATE room_members SET is_admin = 1 WHERE room_id = ? AND member_id = ?',
      roomId,
      viewer.id,
    );
  }
  return roomRecord(requireOwnRoom(context, roomId), context);
}

/** Two members share one direct message, which is reopened if it exists. */
function directMessageWith(memberId: number, { database, viewer }: Context) {
  // The lower id comes first, so members 12 and 7 get the key "7-12" whichever of them starts.
  const pair = [viewer.id, memberId].sort((one, other) => one - other).join('-');
  const known = database.one<{ id: number }>('SELECT id FROM rooms WHERE pair = ?', pair);
  return (
    known?.id ??
    database.run("INSERT INTO rooms (name, type, pair, is_private) VALUES ('', 'directMessage', ?, 1)", pair)
  );
}

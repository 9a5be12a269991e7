/*
 * Renames and deletes rooms and sets the inbound email address of a help desk folder. Each
 * mutation first requires the right to manage the room, and only then writes. Renaming and
 * deleting also publish the change to the room's members.
 */
import type { EditRoomNameInput, InboundEmailInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { announceNotifications } from '../notifications/notify';
import { roomChanged } from './events';
import { roomRecord } from './records';
import { requireRoom, requireRoomToManage } from './rights';
import { foldersOf, memberIdsOf } from './tables';

/**
 * Accepts one bare address with a dot after the @. Two addresses with a comma between them fail,
 * and so does a name followed by an address in angle brackets.
 */
const IS_EMAIL = /^[^\s@<>",;]+@[^\s@<>",;]+\.[^\s@<>",;]+$/;

/** Mutations that only the room's administrators may use. */
export const managementMutations = {
  editRoomName: ({ input }: { input: EditRoomNameInput }, context: Context) => {
    const { type } = requireRoomToManage(context, input.roomId);
    const name = input.name.trim();
    if (type === 'directMessage') refuse('A direct message can’t be renamed.');
    if (!name) refuse('Enter a room name.');
    context.database.run('UPDATE rooms SET name = ? WHERE id = ?', name, input.roomId);
    announce(input.roomId, memberIdsOf(input.roomId, context), context);
    return roomRecord(requireRoom(context, input.roomId), context);
  },

  /** The room's posts stay in the database, but nobody can read them. */
  deleteRoom: ({ roomId }: { roomId: number }, context: Context) => {
    const { database } = context;
    const room = requireRoomToManage(context, roomId);
    // Read before the memberships are deleted, since afterwards nobody would be left to tell.
    const memberIds = memberIdsOf(roomId, context);
    database.transaction(() => {
      // Clearing the pair lets the same two members start a new direct message, because
      // directMessageWith finds rooms by it.
      database.run('UPDATE rooms SET deleted = 1, pair = NULL WHERE id = ?', roomId);
      database.run('DELETE FROM room_members WHERE room_id = ?', roomId);
      database.run(
        'DELETE FROM folder_followers WHERE folder_id IN (SELECT id FROM folders WHERE room_id = ?)',
        roomId,
      );
    });
    announce(roomId, memberIds, context);
    announceNotifications(context, memberIds);
    // The row was read before the update, so the flag is set here.
    return roomRecord({ ...room, deleted: 1 }, context);
  },

  setInboundHelpDeskEmailAddress: ({ input }: { input: InboundEmailInput }, context: Context) => {
    const room = requireRoomToManage(context, input.roomId);
    // Searching only this room's folders keeps the rights check meaningful: a folder of another
    // room isn't found and is refused.
    const folder = foldersOf(room, context).find(({ id }) => id === input.folderId);
    const email = input.email.trim();
    if (folder?.form_type !== 'help_desk') refuse('This folder is not a help desk.');
    if (!IS_EMAIL.test(email)) refuse('Enter a valid email address.');
    context.database.run('UPDATE folders SET inbound_email = ? WHERE id = ?', email, input.folderId);
    return roomRecord(room, context);
  },
};

function announce(roomId: number, memberIds: number[], { events }: Context) {
  events.publish(roomChanged, { roomId, memberIds });
}

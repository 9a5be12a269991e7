/*
 * Changes who belongs to a room and who owns it. The mutations check rights first and leave the
 * rows to addMembers and removeMember, except for ownership, which is a single update. Both
 * helpers write in a transaction and publish events after it, so that listeners who query the
 * database find the new state. Only inviteMembers sends the notification about being added;
 * joining a room or starting a chat calls addMembers directly.
 */
import type {
  AddMembersToRoomInput,
  RemoveMemberFromRoomInput,
  SetMemberAsRoomOwnerInput,
} from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { memberById } from '../members/records';
import type { Member } from '../members/tables';
import { announceNotifications, deliver } from '../notifications/notify';
import { announceUnread } from '../notifications/signals';
import { escapeHtml } from '../posts/content';
import { roomChanged } from './events';
import { roomRecord } from './records';
import { membershipOf, requireOwnRoom, requireRoom, requireRoomToManage } from './rights';
import { follow, stopFollowing } from './subscriptions';
import { optionsOf, type Room, roomPath } from './tables';

export const membershipMutations = {
  addMembersToRoom: ({ input: { roomId, userIds } }: { input: AddMembersToRoomInput }, context: Context) => {
    const room = requireRoomOfMany(context, roomId);
    // The result isn't used. Looking up every id before anyone is added means that a failing one
    // leaves the room unchanged.
    for (const id of userIds) memberById(context, id);
    inviteMembers(context, room, userIds);
    return roomRecord(room, context);
  },

  removeMemberFromRoom: (
    { input: { roomId, userId } }: { input: RemoveMemberFromRoomInput },
    context: Context,
  ) => {
    const room = requireRoomOfMany(context, roomId);
    removeMember(context, roomId, userId);
    return roomRecord(room, context);
  },

  joinRoom: ({ roomId }: { roomId: number }, context: Context) => {
    const room = requireRoom(context, roomId);
    addMembers(context, roomId, [context.viewer.id]);
    return roomRecord(room, context);
  },

  leaveRoom: ({ roomId }: { roomId: number }, context: Context) => {
    const room = requireOwnRoom(context, roomId);
    // Only an explicit 0 keeps members in; a room without this option can be left.
    if (optionsOf(room).users_can_leave_voluntarily === 0)
      refuse('Only room owners can remove you from this room.');
    removeMember(context, roomId, context.viewer.id);
    return roomRecord(room, context);
  },

  setMemberAsRoomOwner: (
    { input: { roomId, userId, isAdmin } }: { input: SetMemberAsRoomOwnerInput },
    context: Context,
  ) => {
    const room = requireRoomOfMany(context, roomId);
    // Without this check the update would match no row, and the mutation would still seem to
    // succeed.
    if (!membershipOf(context, roomId, userId)) refuse('This member is no longer in the room.');
    context.database.run(
      'UPDATE room_members SET is_admin = ? WHERE room_id = ? AND member_id = ?',
      isAdmin ? 1 : 0,
      roomId,
      userId,
    );
    context.events.publish(roomChanged, { roomId, memberIds: [userId] });
    return roomRecord(room, context);
  },
};

/** The two members of a direct message can't change. */
function requireRoomOfMany(context: Context, roomId: number): Room {
  const room = requireRoomToManage(context, roomId);
  return room.type === 'directMessage' ? refuse('You can’t change who is in a direct message.') : room;
}

/** Adds members to the room and notifies them. */
export function inviteMembers(context: Context, room: Room, memberIds: readonly number[]) {
  // Members who were already in the room aren't among the newcomers, so they aren't notified
  // again. The viewer needs no notice of their own action.
  const newcomers = addMembers(context, room.id, memberIds).filter(({ id }) => id !== context.viewer.id);
  deliver(context, newcomers, 'added_to_room', {
    title: `${context.viewer.display_name} added you to a room`,
    body: escapeHtml(room.name),
    route: roomPath(room),
  });
}

/** Existing members are left as they are. Returns the new ones. */
export function addMembers(context: Context, roomId: number, memberIds: readonly number[]) {
  // Nothing here checks the viewer's rights, so callers must do that first.
  const room = context.database.one<Room>('SELECT * FROM rooms WHERE id = ?', roomId);
  const options = room ? optionsOf(room) : {};
  // A room is hidden from home only if its members could also remove it themselves. If both
  // options are 1, it is shown.
  const isHidden = options.default_hide_from_home && !options.dont_allow_home_feed_removal;
  // Memberships are looked up before the first insert, so without the set a repeated id would be
  // inserted twice.
  const newcomers = [...new Set(memberIds)].filter((id) => !membershipOf(context, roomId, id));
  context.database.transaction(() => {
    for (const id of newcomers) {
      // Chats have no posts for the home feed.
      context.database.run(
        'INSERT INTO room_members (room_id, member_id, subscribed, in_homefeed) VALUES (?, ?, 0, ?)',
        roomId,
        id,
        room?.type === 'room' && !isHidden ? 1 : 0,
      );
      // A missing option subscribes the member too; only 0 prevents it.
      if (options.auto_subscribe !== 0) follow(context.database, roomId, id);
    }
  });
  context.events.publish(roomChanged, { roomId, memberIds: newcomers });
  announceUnread(context, roomId, newcomers);
  return newcomers.map(
    (id) => context.database.one<Member>('SELECT * FROM members WHERE id = ?', id) as Member,
  );
}

/**
 * Like addMembers, this relies on the caller's check of rights. Following ends in the same
 * transaction, so a failure can't leave someone who follows a room without being in it.
 */
function removeMember(context: Context, roomId: number, memberId: number) {
  context.database.transaction(() => {
    stopFollowing(context.database, roomId, memberId);
    context.database.run('DELETE FROM room_members WHERE room_id = ? AND member_id = ?', roomId, memberId);
  });
  // The membership is gone by now, so the event has to name the member itself.
  context.events.publish(roomChanged, { roomId, memberIds: [memberId] });
  announceUnread(context, roomId, [memberId]);
  announceNotifications(context, [memberId]);
}

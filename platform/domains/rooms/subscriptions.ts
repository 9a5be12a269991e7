/*
 * Changes what the signed-in member follows and whether a room's posts appear in their home feed.
 * Each mutation checks membership first, then writes, then returns a record. Following is stored
 * twice, per folder in folder_followers and per room in room_members.subscribed, and the mutations
 * change both in one transaction. follow and stopFollowing open no transaction themselves, so that
 * is up to their caller.
 */
import { type Context, refuse } from '../../context';
import type { Database } from '../../database';
import { folderRecord, roomRecord } from './records';
import { requireOwnRoom } from './rights';
import { type Folder, optionsOf } from './tables';

/** Follows a room and all of its folders. */
export function follow(database: Database, roomId: number, memberId: number) {
  database.run(
    'INSERT OR IGNORE INTO folder_followers SELECT id, ? FROM folders WHERE room_id = ?',
    memberId,
    roomId,
  );
  setFollowed(database, roomId, memberId, true);
}

export function stopFollowing(database: Database, roomId: number, memberId: number) {
  database.run(
    'DELETE FROM folder_followers WHERE member_id = ? AND folder_id IN (SELECT id FROM folders WHERE room_id = ?)',
    memberId,
    roomId,
  );
  setFollowed(database, roomId, memberId, false);
}

/**
 * Only updates an existing membership. For someone who has not joined the room it changes nothing,
 * so joining has to come first.
 */
function setFollowed(database: Database, roomId: number, memberId: number, isFollowed: boolean) {
  database.run(
    'UPDATE room_members SET subscribed = ? WHERE room_id = ? AND member_id = ?',
    isFollowed ? 1 : 0,
    roomId,
    memberId,
  );
}

const followRoom =
  (change: typeof follow) =>
  ({ roomId }: { roomId: number }, context: Context) => {
    const room = requireOwnRoom(context, roomId);
    context.database.transaction(() => change(context.database, roomId, context.viewer.id));
    // The room was read before the change, but isSubscribed queries the membership when it is
    // called and so reports the new state.
    return roomRecord(room, context);
  };

const showInHomefeed =
  (isShown: boolean) =>
  ({ roomId }: { roomId: number }, context: Context) => {
    const room = requireOwnRoom(context, roomId);
    // Only hiding is refused; showing the posts again is allowed whatever the option says.
    if (!isShown && optionsOf(room).dont_allow_home_feed_removal) {
      refuse('Posts from this room are always shown in the home feed.');
    }
    context.database.run(
      'UPDATE room_members SET in_homefeed = ? WHERE room_id = ? AND member_id = ?',
      isShown ? 1 : 0,
      roomId,
      context.viewer.id,
    );
    return roomRecord(room, context);
  };

export const subscriptionMutations = {
  subscribeToRoom: followRoom(follow),
  unsubscribeFromRoom: followRoom(stopFollowing),

  /** A member who follows all folders of a room also follows the room itself. */
  subscribeToFolder: ({ folderId }: { folderId: number }, context: Context) => {
    const { database, viewer } = context;
    const folder = requireOwnFolder(context, folderId);
    database.transaction(() => {
      database.run('INSERT OR IGNORE INTO folder_followers VALUES (?, ?)', folderId, viewer.id);
      // Must run after the insert, so that the new folder counts. In a room with folders 4, 5 and
      // 6, a member who follows 4 and 5 and adds 6 has none missing and now follows the room.
      const isOneMissing = database.one(
        `SELECT 1 FROM folders WHERE room_id = ? AND id NOT IN (
           SELECT folder_id FROM folder_followers WHERE member_id = ?)`,
        folder.room_id,
        viewer.id,
      );
      if (!isOneMissing) setFollowed(database, folder.room_id, viewer.id, true);
    });
    return folderRecord(folder, context);
  },

  unsubscribeFromFolder: ({ folderId }: { folderId: number }, context: Context) => {
    const { database, viewer } = context;
    const folder = requireOwnFolder(context, folderId);
    database.transaction(() => {
      database.run('DELETE FROM folder_followers WHERE folder_id = ? AND member_id = ?', folderId, viewer.id);
      // Leaving one folder ends following the room, though other folders stay followed. Folders
      // added to the room later then no longer gain this member as a follower.
      setFollowed(database, folder.room_id, viewer.id, false);
    });
    return folderRecord(folder, context);
  },

  setHideRoomPostsFromHomefeed: showInHomefeed(false),
  setShowRoomPostsInHomefeed: showInHomefeed(true),
};

/**
 * A deleted folder's row still exists inside a deleted room, so it is requireOwnRoom that refuses
 * it, not the check for a missing row.
 */
function requireOwnFolder(context: Context, folderId: number) {
  const folder = context.database.one<Folder>('SELECT * FROM folders WHERE id = ?', folderId);
  if (!folder) return refuse('This folder no longer exists.');
  requireOwnRoom(context, folder.room_id);
  return folder;
}

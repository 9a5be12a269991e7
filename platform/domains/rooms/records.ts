/*
 * Builds the records that describe a room and its folders to the signed-in member. Plain columns
 * are copied at once, while fields that need a query or the parsed options are functions. The
 * functions of one room record share two lookups, each run at most once, so their answers stay as
 * first read for as long as the record lives.
 */
import { once } from 'es-toolkit';
import type { Context } from '../../context';
import { memberById, memberRecord } from '../members/records';
import type { Member } from '../members/tables';
import { membershipOf } from './rights';
import { roomProps } from './roomProps';
import {
  countMembers,
  type Folder,
  foldersOf,
  memberIdsOf,
  optionsOf,
  type Room,
  type RoomMember,
} from './tables';

/** A room record includes this many members; the member list loads the rest. */
const MEMBERS_SENT = 100;

/** A room as the signed-in member sees it. Fields that need a query are resolved only when requested. */
export function roomRecord(room: Room, context: Context) {
  const { database, viewer } = context;
  const mine = once(() => membershipOf(context, room.id, viewer.id));
  // The clause is pasted into the SQL right after the WHERE conditions, so it must be fixed text
  // that continues them with AND or starts an ORDER BY.
  const membersWith = (clause: string) =>
    database
      .all<Member & RoomMember>(
        `SELECT * FROM room_members JOIN members ON members.id = member_id
         WHERE room_id = ? AND NOT disabled ${clause}`,
        room.id,
      )
      .map((member) => ({ ...memberRecord(member), isRoomAdmin: member.is_admin === 1 }));
  // A direct message has the name and picture of the other member.
  const other = once(() => {
    // With the pair "3-8" and viewer 8, this finds "3". A room without a pair gives undefined, and
    // the name and icon then fall back to the room's own columns.
    const id = room.pair?.split('-').find((id) => id !== String(viewer.id));
    return id === undefined ? undefined : memberById(context, Number(id));
  });
  return {
    id: room.id,
    name: () => other()?.displayName ?? room.name,
    iconUrl: () => other()?.avatarSrc ?? room.icon_url,
    bannerIconUrl: room.banner_icon_url,
    type: room.type,
    isPrivate: room.is_private === 1,
    isMember: () => mine() !== undefined,
    isSubscribed: () => mine()?.subscribed === 1,
    showPostsInHomefeed: () => mine()?.in_homefeed === 1,
    homefeedRemovalLocked: () => optionsOf(room).dont_allow_home_feed_removal === 1,
    containsEvents: () => foldersOf(room, context).some(({ form_type }) => form_type === 'event'),
    admins: () => membersWith('AND is_admin ORDER BY display_name'),
    members: () => membersWith(`ORDER BY display_name LIMIT ${MEMBERS_SENT}`),
    // Includes disabled accounts, which totalMembers leaves out, so the two can differ.
    membersIds: () => memberIdsOf(room.id, context),
    totalMembers: () => countMembers(room.id, context),
    folders: () => foldersOf(room, context).map((folder) => folderRecord(folder, context)),
    deleted: room.deleted === 1,
    typeSpecificProps: () => roomProps(room, context),
  };
}

export function folderRecord(folder: Folder, { database, viewer }: Context) {
  return {
    id: folder.id,
    name: folder.name,
    subscribed: () =>
      database.one(
        'SELECT 1 FROM folder_followers WHERE folder_id = ? AND member_id = ?',
        folder.id,
        viewer.id,
      ) !== undefined,
    form: { id: folder.form_id, type: folder.form_type },
    typeSpecificProps: { email: folder.email ?? '', inboundEmail: folder.inbound_email ?? '' },
  };
}

import type { Context } from '../../context';
import { memberRecord } from '../members/records';
import type { Member } from '../members/tables';
import type { Folder, Room, RoomMember } from './tables';

/** A room as the asker sees it; what costs a query is only worked out when it is asked for. */
export function roomRecord(room: Room, { database, asker }: Context) {
  const mine = database.one<RoomMember>(
    'SELECT * FROM room_members WHERE room_id = ? AND member_id = ?',
    room.id,
    asker.id,
  );
  const members = (condition: string) =>
    database
      .all<Member & RoomMember>(
        `SELECT * FROM room_members JOIN members ON members.id = member_id
         WHERE room_id = ? ${condition} ORDER BY display_name`,
        room.id,
      )
      .map((member) => ({ ...memberRecord(member), isRoomAdmin: member.is_admin === 1 }));
  return {
    id: room.id,
    name: room.name,
    iconUrl: room.icon_url,
    bannerIconUrl: room.banner_icon_url,
    type: room.type,
    isPrivate: room.is_private === 1,
    isMember: mine !== undefined,
    isSubscribed: mine?.subscribed === 1,
    showPostsInHomefeed: mine?.in_homefeed === 1,
    admins: () => members('AND is_admin'),
    members: () => members(''),
    totalMembers: () => members('').length,
    folders: () =>
      database.all<Folder>('SELECT * FROM folders WHERE room_id = ? ORDER BY id', room.id).map(folderRecord),
    typeSpecificProps: JSON.parse(room.props),
  };
}

export function folderRecord(folder: Folder) {
  return {
    id: folder.id,
    name: folder.name,
    subscribed: false,
    form: { id: folder.form_id, type: folder.form_type },
    typeSpecificProps: JSON.parse(folder.props),
  };
}

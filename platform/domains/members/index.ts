import type { Context } from '../../context';
import type { Domain } from '../../domain';
import type { RoomMember } from '../rooms/tables';
import { memberRecord } from './records';
import { signInRoutes } from './signIn';

export const members: Domain = {
  queries: {
    getMySettings: (_: unknown, context: Context) => mySettings(context),
  },
  routes: signInRoutes,
};

function mySettings({ database, asker }: Context) {
  const rooms = database.all<RoomMember>('SELECT * FROM room_members WHERE member_id = ?', asker.id);
  return {
    ...memberRecord(asker),
    roomsIdsAdminOf: rooms.filter((room) => room.is_admin).map((room) => room.room_id),
    homefeedRoomIds: rooms.filter((room) => room.in_homefeed).map((room) => room.room_id),
    groupIds: [],
  };
}

import type { Context } from '../../context';
import type { Domain } from '../../domain';
import type { RoomMember } from '../rooms/tables';
import { memberRecord } from './records';
import { memberWithPassword, startSession } from './sessions';

export const members: Domain = {
  queries: {
    getMySettings: (_: unknown, context: Context) => mySettings(context),
  },
  routes: (app, { database }) => {
    app.get('/auth_servers/1/login.json', (context) => context.json({ auth_servers: [{ type: 'local' }] }));
    app.post('/login.json', async (context) => {
      const { username = '', password = '' } = await context.req.json<{
        username?: string;
        password?: string;
      }>();
      const member = memberWithPassword(database, username, password);
      if (!member) return context.json({ params: { error_msg: 'That username and password do not match.' } });
      const { sessionKey, sharedKey } = startSession(database, member.id);
      return context.json({
        auth_info: { session_key: sessionKey, shared_key: sharedKey, redirect_url: '/' },
      });
    });
  },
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

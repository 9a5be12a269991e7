import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { roomRecord } from './records';
import { visibleRoom } from './rights';

export const rooms: Domain = {
  queries: {
    getRoom: ({ roomId }: { roomId: number }, context: Context) => {
      const room = visibleRoom(context, roomId);
      return room ? roomRecord(room, context) : null;
    },
  },
};

/*
 * Serves the member list of a room, searchable and in pages, and signals subscribers when that
 * room changes. Both entry points go through `requireRoom` first. A query loads the room's enabled
 * members in full; matching and sorting happen in memory, and `pageOf` cuts the page last, so a
 * cursor refers to the filtered, sorted list.
 */
import type { GetListInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { pageOf, pageSizeOf } from '../../paging';
import { fold } from '../../words';
import { roomChanged } from '../rooms/events';
import { requireRoom } from '../rooms/rights';
import type { RoomMember } from '../rooms/tables';
import { memberRecord } from './records';
import type { Member } from './tables';

/**
 * Case and accents don't count: "Zoë" and "zoe" compare as 0, so the sort below falls back to the
 * id to keep the order fixed between pages.
 */
const byName = new Intl.Collator('en', { sensitivity: 'base' });

export const listQueries = {
  getUserList: ({ input }: { input: GetListInput }, context: Context) => {
    const roomId = input.id ?? refuse('Choose a room.');
    requireRoom(context, roomId);
    const { searchValue = '' } = (input.filters ?? {}) as { searchValue?: string };
    const wanted = fold(searchValue.trim());
    const members = context.database
      .all<Member & RoomMember>(
        'SELECT * FROM members JOIN room_members ON member_id = id WHERE room_id = ? AND NOT disabled',
        roomId,
      )
      .filter(({ display_name, alias }) => [display_name, alias].some((name) => fold(name).includes(wanted)))
      .sort((one, other) => byName.compare(one.display_name, other.display_name) || one.id - other.id);
    const { shown, cursor } = pageOf(members, input.cursor, pageSizeOf(input));
    // `is_admin` comes from the joined `room_members` row, so it concerns this room and not the
    // member's `admin_level`.
    const userList = shown.map((member) => ({ ...memberRecord(member), isRoomAdmin: member.is_admin === 1 }));
    return { userList, cursor };
  },
};

export const listSubscriptions = {
  userListSubscription: ({ roomId }: { roomId: number }, context: Context) => {
    requireRoom(context, roomId);
    return context.events.listen(roomChanged, (change) => (change.roomId === roomId ? true : undefined));
  },
};

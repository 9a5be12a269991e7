/*
 * Calculates the viewer's unread counts and tells open clients which of them to fetch again. A
 * count is stored under a short key, such as `l12` for room 12, so that partial results can be
 * merged into the full set. The subscription sends no numbers, only the part and the room, which
 * are the arguments that `getCountForRoom` takes.
 */
import { type Context, refuse } from '../../context';
import { UNREAD, unreadBy } from '../posts/reading';
import { READABLE, readableBy } from '../posts/rights';
import { feedOf } from './feed';
import { type CountedPart, countsChanged } from './signals';

/** SQL that counts the unread chat messages for a row of `room_members`, without the member's own. */
const UNREAD_MESSAGES = `(SELECT count(*) FROM chat_messages AS message
  WHERE message.room_id = room_members.room_id AND message.member_id != room_members.member_id
    AND message.id > coalesce((SELECT message_id FROM chat_marks WHERE chat_marks.room_id = room_members.room_id
      AND chat_marks.member_id = room_members.member_id), 0))`;

type Counts = Record<string, number>;

/** How each count is calculated. With `roomId` null, it covers all rooms of the signed-in member. */
const countPart: Record<CountedPart, (context: Context, roomId: number | null) => Counts> = {
  // The values must follow the order of the placeholders: unread, readable, member, room. With a
  // null room, coalesce compares `room_id` with itself, so all rooms of the member pass. With a
  // room, its queried count overwrites the 0 that was set first.
  room: ({ database, viewer }, roomId) => ({
    // Resets the count of a room that the member has left.
    ...(roomId === null ? {} : { [`l${roomId}`]: 0 }),
    ...Object.fromEntries(
      database
        .all<{ id: number; unread: number }>(
          `SELECT room_id AS id,
             (SELECT count(*) FROM posts
              WHERE posts.room_id = room_members.room_id AND ${UNREAD} AND ${READABLE})
               + ${UNREAD_MESSAGES} AS unread
           FROM room_members WHERE member_id = ? AND room_id = coalesce(?, room_id)`,
          ...unreadBy(viewer.id),
          ...readableBy({ viewer }),
          viewer.id,
          roomId,
        )
        .map(({ id, unread }) => [`l${id}`, unread]),
    ),
  }),
  // Here the member's placeholder comes before the unread condition, so the values are in the
  // opposite order to those of the rooms.
  privatePosts: ({ database, viewer }) => ({
    zpp:
      database.one<{ unread: number }>(
        `SELECT count(*) AS unread FROM post_marks JOIN posts ON posts.id = post_id
         WHERE kind = 'recipient' AND post_marks.member_id = ? AND room_id IS NULL AND ${UNREAD}`,
        viewer.id,
        ...unreadBy(viewer.id),
      )?.unread ?? 0,
  }),
  notifications: (context) => ({ znf: feedOf(context).countUnread() }),
};

function allCounts(context: Context): Counts {
  const rooms = countPart.room(context, null);
  const inHomefeed = context.database.all<{ room_id: number }>(
    'SELECT room_id FROM room_members WHERE member_id = ? AND in_homefeed',
    context.viewer.id,
  );
  // The home feed's sum reuses the room counts: with `l2: 3` and `l5: 4`, and only room 5 in the
  // home feed, `zh` is 4.
  return {
    ...rooms,
    ...countPart.privatePosts(context, null),
    ...countPart.notifications(context, null),
    zh: inHomefeed.reduce((sum, { room_id }) => sum + (rooms[`l${room_id}`] ?? 0), 0),
  };
}

function isMemberOf({ database, viewer }: Context, roomId: number) {
  return (
    database.one('SELECT 1 FROM room_members WHERE room_id = ? AND member_id = ?', roomId, viewer.id) !==
    undefined
  );
}

export const unreadCountQueries = {
  getAllMyUnreadNotifications: (_: unknown, context: Context) => allCounts(context),
  // The own-property check keeps inherited names such as "toString" from being called as a part.
  getCountForRoom: ({ action, roomId }: { action: string; roomId: number }, context: Context) =>
    Object.hasOwn(countPart, action)
      ? countPart[action as CountedPart](context, roomId)
      : refuse('These unread counts don’t exist.'),
};

export const unreadCountSubscriptions = {
  unreadPostCountUpdate: (_: unknown, context: Context) =>
    context.events.listen(countsChanged, ({ part, roomId, memberIds }) => {
      // A given list decides alone, since `??` doesn't replace false. Without a list, a room's
      // change concerns its members at the time of the event, so somebody who has just left must
      // be listed to have their count reset.
      const concerns =
        memberIds?.includes(context.viewer.id) ?? (part !== 'room' || isMemberOf(context, roomId));
      return concerns ? { action: part, roomId } : undefined;
    }),
};

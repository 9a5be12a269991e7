/*
 * Lets members follow and unfollow rooms, folders, other members and saved searches, and lists
 * what they follow. Two contexts are kept apart: asMember makes one whose viewer is the member
 * concerned, and changes run in it as if that member had made them, while the signed-in member's
 * own context decides which rooms are shown. Both subscription mutations check access first, then
 * require an id, choose the change by type and return the refreshed lists.
 */
import type { SubscriptionInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import type { Domain } from '../../domain';
import { memberById, memberRecord } from '../members/records';
import { requireOwnOrManaged } from '../members/rights';
import type { Member } from '../members/tables';
import { roomRecord } from '../rooms/records';
import { VISIBLE_ROOMS } from '../rooms/rights';
import { subscriptionMutations } from '../rooms/subscriptions';
import type { Room } from '../rooms/tables';
import { savedSearchRecord } from '../search/records';
import type { SavedSearch } from '../search/tables';

/**
 * Builds a mutation from a statement whose two placeholders take the follower and then the
 * followed member, in that order. Repeating a follow is ignored, and removing one that doesn't
 * exist deletes nothing.
 */
const followMember =
  (sql: string) =>
  ({ userId }: { userId: number }, context: Context) => {
    const member = memberById(context, userId);
    if (userId === context.viewer.id) refuse('You can’t subscribe to yourself.');
    context.database.run(sql, context.viewer.id, userId);
    return member;
  };

const memberMutations = {
  subscribeToUser: followMember('INSERT OR IGNORE INTO member_follows VALUES (?, ?)'),
  unsubscribeFromUser: followMember('DELETE FROM member_follows WHERE follower_id = ? AND member_id = ?'),
};

function followSearch(id: number, subscribed: 0 | 1, { database, viewer }: Context) {
  // The member_id condition limits the change to the member's own searches. The id of someone
  // else's search changes no row and isn't refused.
  database.run(
    'UPDATE saved_searches SET subscribed = ? WHERE id = ? AND member_id = ?',
    subscribed,
    id,
    viewer.id,
  );
}

/** The context of the member whose follows are requested. Administrators may request and change everybody's. */
function asMember({ userId }: SubscriptionInput, context: Context): Context {
  // Copies the context and replaces only viewer, so the caller can go on using the original for
  // the signed-in member.
  return { ...context, viewer: requireOwnOrManaged(context, userId) };
}

/** Leaves out the member's rooms that the signed-in member may not see. */
function followsOf({ type }: SubscriptionInput, member: Context, { viewer }: Context) {
  const { database } = member;
  const { id } = member.viewer;
  // Without a type, all queries run. With one, the lists that don't cover it come back empty:
  // "folders" fills just rooms.
  const list = <Row>(kinds: SubscriptionInput['type'][], sql: string, ...values: number[]) =>
    !type || kinds.includes(type) ? database.all<Row>(sql, ...values) : [];
  // Hashtags belong to no type, so they are listed only when none is given. A room appears if the
  // member subscribed to it or follows a folder in it; the second value bound there is the
  // signed-in member's id, for VISIBLE_ROOMS.
  return {
    id,
    hashtags: list<{ hashtag: string }>(
      [],
      'SELECT hashtag FROM hashtag_follows WHERE follower_id = ? ORDER BY hashtag',
      id,
    ).map(({ hashtag }) => hashtag),
    rooms: list<Room>(
      ['rooms', 'folders'],
      `SELECT rooms.* FROM rooms JOIN room_members ON room_id = rooms.id
       WHERE member_id = ? AND type = 'room' AND rooms.id IN ${VISIBLE_ROOMS} AND (subscribed OR EXISTS (
         SELECT 1 FROM folder_followers JOIN folders ON folders.id = folder_id
         WHERE folders.room_id = rooms.id AND folder_followers.member_id = room_members.member_id))
       ORDER BY name COLLATE NOCASE, rooms.id`,
      id,
      viewer.id,
    ).map((room) => roomRecord(room, member)),
    users: list<Member>(
      ['members'],
      `SELECT members.* FROM member_follows JOIN members ON id = member_id
       WHERE follower_id = ? ORDER BY display_name COLLATE NOCASE`,
      id,
    ).map(memberRecord),
    savedSearches: list<SavedSearch>(
      ['savedSearches'],
      'SELECT * FROM saved_searches WHERE member_id = ? AND subscribed ORDER BY id',
      id,
    ).map((saved) => savedSearchRecord(saved, member)),
  };
}

export const follows: Domain = {
  queries: {
    getSubscriptions: ({ input }: { input: SubscriptionInput }, context: Context) =>
      followsOf(input, asMember(input, context), context),
  },
  mutations: {
    ...memberMutations,

    addSubscription: ({ input }: { input: SubscriptionInput }, context: Context) => {
      const member = asMember(input, context);
      // ?? refuses only a missing id; whether the id exists is left to the change that follows.
      const id = input.subscription ?? refuse('Choose what to subscribe to.');
      if (input.type === 'rooms') subscriptionMutations.subscribeToRoom({ roomId: id }, member);
      else if (input.type === 'folders') subscriptionMutations.subscribeToFolder({ folderId: id }, member);
      else if (input.type === 'members') memberMutations.subscribeToUser({ userId: id }, member);
      else if (input.type === 'savedSearches') followSearch(id, 1, member);
      // Passing no type returns all lists, not just the one that changed.
      return followsOf({ userId: input.userId }, member, context);
    },

    removeSubscription: ({ input }: { input: SubscriptionInput }, context: Context) => {
      const member = asMember(input, context);
      // The id arrives in subscriptionId here, while addSubscription reads it from subscription.
      const id = input.subscriptionId ?? refuse('Choose what to unsubscribe from.');
      if (input.type === 'rooms') subscriptionMutations.unsubscribeFromRoom({ roomId: id }, member);
      else if (input.type === 'folders')
        subscriptionMutations.unsubscribeFromFolder({ folderId: id }, member);
      else if (input.type === 'members') memberMutations.unsubscribeFromUser({ userId: id }, member);
      else if (input.type === 'savedSearches') followSearch(id, 0, member);
      return followsOf({ userId: input.userId }, member, context);
    },
  },
};

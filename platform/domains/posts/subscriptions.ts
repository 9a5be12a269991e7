/*
 * Lets clients follow posts live by filtering three event topics: a changed post, a changed room
 * list and everything marked as read. A filter returns undefined for events that don't concern the
 * subscriber. The subscriptions to a post's changes and to a room's new posts check access before
 * they start to listen.
 */
import type { Context } from '../../context';
import { requireRoom } from '../rooms/rights';
import { allRead, postChanged, roomListChanged } from './events';
import { IN_HOMEFEED } from './lists';
import { postRecord } from './records';
import { requirePost } from './rights';

export const postSubscriptions = {
  postPublished: ({ postId }: { postId: number }, context: Context) => {
    requirePost(context, postId);
    // The function is called when the event is sent. If the member can no longer read the post, the event is an error.
    return context.events.listen(postChanged, (change) =>
      change.postId === postId ? () => postRecord(requirePost(context, postId), context) : undefined,
    );
  },

  postPublishedInRoom: ({ roomId }: { roomId: number }, context: Context) => {
    requireRoom(context, roomId);
    return context.events.listen(roomListChanged, (change) => change.roomId === roomId || undefined);
  },

  // The query runs for every change, so the room's current state decides. The replacement is
  // needed because rooms calls the column id; it changes only the first room_id in the fragment.
  postPublishedInHomefeed: (_: unknown, { viewer, database, events }: Context) =>
    events.listen(
      roomListChanged,
      ({ roomId }) =>
        database.one(
          `SELECT 1 FROM rooms WHERE id = ? AND ${IN_HOMEFEED.replace('room_id', 'id')}`,
          roomId,
          viewer.id,
        ) !== undefined || undefined,
    ),

  allPostsReadRoom: ({ roomId }: { roomId: number }, { viewer, events }: Context) =>
    events.listen(allRead, (read) => (read.memberId === viewer.id && read.roomId === roomId) || undefined),

  // A read event without a room id stands for the home feed.
  allPostsReadHomefeed: (_: unknown, { viewer, events }: Context) =>
    events.listen(allRead, (read) => (read.memberId === viewer.id && read.roomId === undefined) || undefined),
};

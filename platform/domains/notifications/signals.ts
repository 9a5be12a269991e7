import type { Platform } from '../../context';
import { topic } from '../../events';

/** The separate unread counts of a member. */
export type CountedPart = 'notifications' | 'privatePosts' | 'room';

interface CountChange {
  part: CountedPart;
  /** 0 if the count belongs to no room. */
  roomId: number;
  /** The members whose counts changed; without it, everybody in the room. */
  memberIds?: readonly number[];
}

export const countsChanged = topic<CountChange>('unread counts changed');
export const notificationsAdded = topic<{ memberIds: readonly number[] }>('notifications added');
export const notificationsRead = topic<{ memberId: number }>('notifications read');

/**
 * Call it after every change that adds or removes unread posts: publishing, deleting, archiving, reading, joining,
 * leaving. Open clients then refetch their counts. The room is null for private posts.
 */
export function announceUnread(
  { events }: Pick<Platform, 'events'>,
  roomId: number | null,
  memberIds?: readonly number[],
) {
  events.publish(
    countsChanged,
    roomId === null ? { part: 'privatePosts', roomId: 0, memberIds } : { part: 'room', roomId, memberIds },
  );
}

/** Call it after the notifications of these members have changed. */
export function announceUnreadNotifications(
  { events }: Pick<Platform, 'events'>,
  memberIds: readonly number[],
) {
  events.publish(countsChanged, { part: 'notifications', roomId: 0, memberIds });
}

import type { Platform } from '../../context';
import { topic } from '../../events';

/** The parts into which a member's unread counts fall. */
export type CountedPart = 'notifications' | 'privatePosts' | 'room';

interface CountChange {
  part: CountedPart;
  /** 0 for the parts that belong to no room. */
  roomId: number;
  /** Whose counts; everybody's in the room when left out. */
  memberIds?: readonly number[];
}

export const countsChanged = topic<CountChange>('unread counts changed');
export const notificationsAdded = topic<{ memberIds: readonly number[] }>('notifications added');
export const notificationsRead = topic<{ memberId: number }>('notifications read');

/**
 * Follows whatever adds unread posts to the room (null: to the private posts) or takes some away: publishing,
 * deleting, archiving, reading, joining, leaving. Open clients then ask for the new counts.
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

/** Follows a change of these members' notifications. */
export function announceUnreadNotifications(
  { events }: Pick<Platform, 'events'>,
  memberIds: readonly number[],
) {
  events.publish(countsChanged, { part: 'notifications', roomId: 0, memberIds });
}

import { topic } from '../../events';
import type { Comment } from './tables';

/** A post was published, edited or removed; clients that show it refetch it. */
export const postChanged = topic<{ postId: number }>('post changed');

/** The post lists that include this room are stale. */
export const roomListChanged = topic<{ roomId: number }>('list of a room changed');

/** A member has marked everything as read, in one room or, without a `roomId`, in the home feed. */
export const allRead = topic<{ memberId: number; roomId?: number }>('all read');

export const commentChanged = topic<Comment>('comment changed');

import { topic } from '../../events';
import type { Comment } from './tables';

/** A post was published, changed or taken away; clients that show it get it anew. */
export const postChanged = topic<{ postId: number }>('post changed');

/** The lists with posts of this room are out of date. */
export const roomListChanged = topic<{ roomId: number }>('list of a room changed');

/** Somebody has read everything in one room, or in the home feed when none is named. */
export const allRead = topic<{ memberId: number; roomId?: number }>('all read');

export const commentChanged = topic<Comment>('comment changed');

import { topic } from '../../events';

/** The menu of these members has changed, or everybody's if none are named. */
export const menuChanged = topic<{ memberIds?: readonly number[] }>('menu changed');

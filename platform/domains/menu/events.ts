import { topic } from '../../events';

/** The menu or the rights of these members have changed, or everybody's menu if none are named. */
export const menuChanged = topic<{ memberIds?: readonly number[] }>('menu changed');

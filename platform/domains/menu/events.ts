import { topic } from '../../events';

/** The menu of these members is another one now; everybody's when nobody is named. */
export const menuChanged = topic<{ memberIds?: readonly number[] }>('menu changed');

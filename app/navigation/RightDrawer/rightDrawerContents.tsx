import { preloadable } from 'app/_helpers/preloadable';
import { RightDrawerType } from 'app/navigation/DrawerContext';

/** What the right drawer shows for each type, loaded when it is first opened. */
export const RightDrawerTypeMap = {
  [RightDrawerType.addPost]: preloadable(() => import('app/_views/AddPost/AddPost')),
  [RightDrawerType.addUser]: preloadable(() => import('app/_views/InviteUsers')),
  [RightDrawerType.draftPost]: preloadable(() => import('app/_views/AddPost/DraftPost')),
};

import { preloadable } from 'app/_helpers/preloadable';
import { RightDrawerType } from 'app/navigation/DrawerContext';

/** The content of the right drawer by type. Each loads when it is first opened. */
export const RightDrawerTypeMap = {
  [RightDrawerType.addPost]: preloadable(() => import('app/_views/AddPost/AddPost')),
  [RightDrawerType.addUser]: preloadable(() => import('app/_views/InviteUsers')),
  [RightDrawerType.draftPost]: preloadable(() => import('app/_views/AddPost/DraftPost')),
};

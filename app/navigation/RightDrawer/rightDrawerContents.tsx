import { preloadable } from 'app/_helpers/preloadable';
import { ComingPage } from 'app/navigation/ComingPage';
import { RightDrawerType } from 'app/navigation/DrawerContext';
import type { ComponentType } from 'react';

// Each content takes the properties that its openers pass, which the drawer hands on unseen.
type Content = ComponentType<object>;

/** What the right drawer shows for each type, loaded when it is first opened. */
export const RightDrawerTypeMap: Record<RightDrawerType, Content> = {
  [RightDrawerType.addPost]: preloadable(() => import('app/_views/AddPost/AddPost')),
  [RightDrawerType.addUser]: ComingPage,
  [RightDrawerType.draftPost]: preloadable(() => import('app/_views/AddPost/DraftPost')) as Content,
};

import { ComingPage } from 'app/navigation/ComingPage';
import { RightDrawerType } from 'app/navigation/DrawerContext';
import { type ComponentType, lazy } from 'react';

// Each content takes the properties that its openers pass, which the drawer hands on unseen.
type Content = ComponentType<object>;

/** What the right drawer shows for each type, loaded when it is first opened. */
export const RightDrawerTypeMap: Record<RightDrawerType, Content> = {
  [RightDrawerType.addPost]: lazy(() => import('app/_views/AddPost/AddPost')),
  [RightDrawerType.addUser]: ComingPage,
  [RightDrawerType.draftPost]: lazy(() => import('app/_views/AddPost/DraftPost')) as Content,
};

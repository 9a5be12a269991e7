import {
  type ComponentProps,
  createContext,
  type KeyboardEvent,
  type SyntheticEvent,
  useContext,
} from 'react';
import type { RightDrawerTypeMap } from './RightDrawer/rightDrawerContents';

/** What the right drawer can hold. */
export enum RightDrawerType {
  addPost = 'addPost',
  addUser = 'addUser',
  draftPost = 'draftPost',
}

type ContentProps<Type extends RightDrawerType> = ComponentProps<(typeof RightDrawerTypeMap)[Type]> & object;
type ContentRequest<Type, Props> = { type: Type } & (object extends Props
  ? { drawerProps?: Props }
  : { drawerProps: Props });

/** `drawerProps` are the properties of what the type shows; without a type the drawer only opens or closes. */
export type RightDrawerRequest = { open?: boolean } & (
  | { type?: undefined; drawerProps?: undefined }
  | { [Type in RightDrawerType]: ContentRequest<Type, ContentProps<Type>> }[RightDrawerType]
);

/** Takes the event of the control that it is given to, if any. */
export type DrawerHandler = (event?: SyntheticEvent | object) => void;

/** Asked before the drawer closes or shows other content; `goOn` does so later, without asking again. */
export type OnCloseCallback = (
  goOn: () => void,
  isReplaced: boolean,
) => { shouldClose?: boolean } | undefined;

export interface DrawerContextValue {
  isSidebarOpen: boolean;
  toggleSidebar: (open?: boolean) => DrawerHandler;
  isSidebarLocked: boolean;
  toggleLocked: () => void;
  /** 0 where the sidebar is a drawer. */
  sidebarWidth: number;
  setSidebarExpanded: (isExpanded: boolean) => void;
  /** At the end of a drag. */
  setSidebarWidth: (width: number) => void;
  isMobile: boolean;
  isTablet: boolean;
  isExpanded: boolean;
  /** The menu shows labels and not only icons. */
  isMenuConditionalStyleVisible: boolean;
  isRightDrawerOpen: boolean;
  toggleRightDrawer: (request: RightDrawerRequest) => DrawerHandler;
  /** Closes it and then goes on. Content that has no question of its own can be given one. */
  leaveRightDrawer: (goOn?: () => void, ask?: (leave: () => void) => void) => void;
  rightDrawerType: RightDrawerType | null;
  rightDrawerProps: object;
  /** Another one for each request, so that each gets fresh content. */
  rightDrawerRequest: number;
  addOnCloseCallback: (id: string, callback: OnCloseCallback, shouldClose: boolean) => void;
  /** Runs an action of the header, after a question where it would cover the open drawer. */
  handleHeaderNavClickAction: (event: SyntheticEvent, action: (event: SyntheticEvent) => void) => void;
}

export const DrawerContext = createContext<DrawerContextValue | null>(null);

/** Null outside the signed-in frame; dialogs stand there and use the message bus. */
export const useDrawerContext = () => useContext(DrawerContext);

/** The same for what only ever stands inside the frame. */
export function useFrameDrawers() {
  const drawers = useDrawerContext();
  if (!drawers) throw new Error('useFrameDrawers needs the DrawerContextProvider');
  return drawers;
}

/** Moving the keyboard's focus must not open or close anything. */
export function isFocusMove(event?: SyntheticEvent | object) {
  const { type, key } = (event ?? {}) as Partial<KeyboardEvent>;
  return type === 'keydown' && (key === 'Tab' || key === 'Shift');
}

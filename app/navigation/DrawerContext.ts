import {
  type ComponentProps,
  createContext,
  type KeyboardEvent,
  type SyntheticEvent,
  useContext,
} from 'react';
import type { RightDrawerTypeMap } from './RightDrawer/rightDrawerContents';

/** What the right drawer can show. */
export enum RightDrawerType {
  addPost = 'addPost',
  addUser = 'addUser',
  draftPost = 'draftPost',
}

type ContentProps<Type extends RightDrawerType> = ComponentProps<(typeof RightDrawerTypeMap)[Type]> & object;
type ContentRequest<Type, Props> = { type: Type } & (object extends Props
  ? { drawerProps?: Props }
  : { drawerProps: Props });

/**
 * `drawerProps` are the props of the component that the type shows. Without a type, the drawer only opens or closes.
 */
export type RightDrawerRequest = { open?: boolean } & (
  | { type?: undefined; drawerProps?: undefined }
  | { [Type in RightDrawerType]: ContentRequest<Type, ContentProps<Type>> }[RightDrawerType]
);

/** Takes the event of the control that it is attached to, if any. */
export type DrawerHandler = (event?: SyntheticEvent | object) => void;

/**
 * Called before the drawer closes or changes its content. The result can keep it open. Call `proceed` later to continue
 * without another question.
 */
export type OnCloseCallback = (
  proceed: () => void,
  isReplaced: boolean,
) => { shouldClose?: boolean } | undefined;

export interface DrawerContextValue {
  isSidebarOpen: boolean;
  toggleSidebar: (open?: boolean) => DrawerHandler;
  isSidebarLocked: boolean;
  toggleLocked: () => void;
  /** 0 if the sidebar is a drawer. */
  sidebarWidth: number;
  setSidebarExpanded: (isExpanded: boolean) => void;
  /** Called when a drag ends. */
  setSidebarWidth: (width: number) => void;
  isMobile: boolean;
  isTablet: boolean;
  isExpanded: boolean;
  /** Whether the menu shows labels, not just icons. */
  isMenuConditionalStyleVisible: boolean;
  isRightDrawerOpen: boolean;
  toggleRightDrawer: (request: RightDrawerRequest) => DrawerHandler;
  /** Closes the drawer, then calls `proceed`. `ask` is used if the content has no question of its own. */
  leaveRightDrawer: (proceed?: () => void, ask?: (leave: () => void) => void) => void;
  rightDrawerType: RightDrawerType | null;
  rightDrawerProps: object;
  /** Changes with each request, so that each gets a new component. */
  rightDrawerRequest: number;
  addOnCloseCallback: (id: string, callback: OnCloseCallback, shouldClose: boolean) => void;
  /** Runs an action of the header. Asks first if the action would cover the open drawer. */
  handleHeaderNavClickAction: (event: SyntheticEvent, action: (event: SyntheticEvent) => void) => void;
}

export const DrawerContext = createContext<DrawerContextValue | null>(null);

/** Null outside the app shell. Dialogs are outside, and use the message bus instead. */
export const useDrawerContext = () => useContext(DrawerContext);

/** The same for components that only exist inside the app shell. Throws outside it. */
export function useAppDrawers() {
  const drawers = useDrawerContext();
  if (!drawers) throw new Error('useAppDrawers needs the DrawerContextProvider');
  return drawers;
}

/** Tab and Shift must not open or close anything: they only move the focus. */
export function isFocusMove(event?: SyntheticEvent | object) {
  const { type, key } = (event ?? {}) as Partial<KeyboardEvent>;
  return type === 'keydown' && (key === 'Tab' || key === 'Shift');
}

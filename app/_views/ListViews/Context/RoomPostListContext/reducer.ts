/** The filters of a room's posts. */
export interface RoomPostListState {
  searchValue: string;
  showUnread: boolean;
  /** The value of one of the room's folder options, "all" for all folders. */
  folderValue: string;
}

/**
 * Also spread into the default value of the room's context, so a new filter needs its initial
 * value only here.
 */
export const DEFAULT_INITIAL_STATE: RoomPostListState = {
  searchValue: '',
  showUnread: false,
  folderValue: 'all',
};

export enum RoomPostListActionType {
  setSearchValue = 0,
  setShowUnread = 1,
  setFolderValue = 2,
  resetState = 3,
}

export type RoomPostListAction =
  | { type: RoomPostListActionType.setSearchValue; searchValue: string }
  | { type: RoomPostListActionType.setShowUnread; showUnread: boolean }
  | { type: RoomPostListActionType.setFolderValue; folderValue: string }
  | { type: RoomPostListActionType.resetState };

export function reducer(state: RoomPostListState, action: RoomPostListAction): RoomPostListState {
  switch (action.type) {
    case RoomPostListActionType.setSearchValue:
      // Copies the state, so that the other two filters keep their values and React sees a new
      // object.
      return { ...state, searchValue: action.searchValue };
    case RoomPostListActionType.setShowUnread:
      return { ...state, showUnread: action.showUnread };
    case RoomPostListActionType.setFolderValue:
      return { ...state, folderValue: action.folderValue };
    case RoomPostListActionType.resetState:
      // Sets the folder to "all", not to the room's own default. `useRoomFilters` therefore
      // dispatches the folder after the reset; in the opposite order, it would be lost.
      return DEFAULT_INITIAL_STATE;
    default:
      // The cases above cover the whole action type, so only an untyped caller can get here.
      throw new Error();
  }
}

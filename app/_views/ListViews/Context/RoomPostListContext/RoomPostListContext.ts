import type { RoomDetails, RoomProps } from 'app/graphql/hooks/rooms/RoomDetails';
import { createContext, type Dispatch, type RefObject, useContext } from 'react';
import { DEFAULT_INITIAL_STATE, type RoomPostListAction, type RoomPostListState } from './reducer';

interface RoomPostListContextValue extends RoomPostListState {
  /** As the address has it. */
  roomId: string;
  /** The room of the address is here; until then nothing that depends on it shows. */
  renderComponent: boolean;
  /** The member may not see the room, or there is none. */
  isUnavailable: boolean;
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
  roomName: string;
  roomBanner: string;
  /** What the room says about itself, in stored HTML. */
  roomDetails: string;
  visibility: 'private' | 'public';
  subscribed: boolean;
  membersLength: number;
  folders: RoomDetails['folders'];
  admins: RoomDetails['admins'];
  settings: RoomProps['settings'];
  options: RoomProps['roomActions'];
  /** The dashboard pages that the room offers, and the one that its details show. */
  pages: NonNullable<RoomProps['dashboards']>;
  dashboardPage: string;
  /** The tab of the list side: posts, members or settings. */
  selectedTab: 0 | 1 | 2;

  dispatch: Dispatch<RoomPostListAction>;
  folderOptions: NonNullable<RoomProps['options']>;
  /** The unread filter is offered where no other one is on. */
  showUnreadToggle: boolean;
  searchValueRef: RefObject<HTMLInputElement | null>;
  onSearchValueChange: (keyword: string) => void;
  onRemoveSearchValue: () => void;
  onShowUnreadChange: (showUnread: boolean) => void;
  onFolderValueChange: (folder: string) => void;
  /** Another kind of list that the address asks for, and the whole query, which then goes to the server. */
  typeOverride: string;
  extraParams: string;
}

const doNothing = () => undefined;

const DEFAULT_CONTEXT_VALUES: RoomPostListContextValue = {
  ...DEFAULT_INITIAL_STATE,
  roomId: '',
  renderComponent: false,
  isUnavailable: false,
  loading: false,
  refetch: async () => undefined,
  roomName: '',
  roomBanner: '',
  roomDetails: '',
  visibility: 'public',
  subscribed: false,
  membersLength: 0,
  folders: [],
  admins: [],
  settings: [],
  options: [],
  pages: [],
  dashboardPage: 'details',
  selectedTab: 0,
  dispatch: doNothing,
  folderOptions: [],
  showUnreadToggle: true,
  searchValueRef: { current: null },
  onSearchValueChange: doNothing,
  onRemoveSearchValue: doNothing,
  onShowUnreadChange: doNothing,
  onFolderValueChange: doNothing,
  typeOverride: '',
  extraParams: '',
};

export const RoomPostListContext = createContext(DEFAULT_CONTEXT_VALUES);

/** What the list, the members and the pages of a room share. */
export const useRoomPostListContext = () => useContext(RoomPostListContext);

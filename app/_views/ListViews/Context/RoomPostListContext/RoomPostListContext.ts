import type { RoomDetails, RoomProps } from 'app/graphql/hooks/rooms/RoomDetails';
import { createContext, type Dispatch, type RefObject, useContext } from 'react';
import { DEFAULT_INITIAL_STATE, type RoomPostListAction, type RoomPostListState } from './reducer';

interface RoomPostListContextValue extends RoomPostListState {
  /** As in the URL. */
  roomId: string;
  /** Whether the room of the URL has loaded. Nothing that depends on it renders before. */
  renderComponent: boolean;
  /** Whether the room doesn't exist, or the member may not see it. */
  isUnavailable: boolean;
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
  roomName: string;
  roomBanner: string;
  /** The room's description, as stored HTML. */
  roomDetails: string;
  visibility: 'private' | 'public';
  subscribed: boolean;
  membersLength: number;
  folders: RoomDetails['folders'];
  admins: RoomDetails['admins'];
  settings: RoomProps['settings'];
  options: RoomProps['roomActions'];
  /** The room's dashboard pages, and the one that is shown. */
  pages: NonNullable<RoomProps['dashboards']>;
  dashboardPage: string;
  /** The selected tab of the list: posts, members or settings. */
  selectedTab: 0 | 1 | 2;

  dispatch: Dispatch<RoomPostListAction>;
  folderOptions: NonNullable<RoomProps['options']>;
  /** Whether to offer the unread filter, which is hidden while another filter is active. */
  showUnreadToggle: boolean;
  searchValueRef: RefObject<HTMLInputElement | null>;
  onSearchValueChange: (keyword: string) => void;
  onRemoveSearchValue: () => void;
  onShowUnreadChange: (showUnread: boolean) => void;
  onFolderValueChange: (folder: string) => void;
  /** The list type that the URL asks for, and the URL's whole query string, which is then sent to the server. */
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

/** The room of the URL, shared by its post list, member list and dashboard pages. */
export const useRoomPostListContext = () => useContext(RoomPostListContext);

/*
 * Carries one room's information to the sections that show it, so that none of them has to query
 * it.
 */
import type {
  RoomDetails,
  RoomOption,
  RoomPageLink,
  RoomSettingItem,
} from 'app/graphql/hooks/rooms/RoomDetails';
import { createContext, useContext } from 'react';

interface RoomInfoContextValue {
  roomId: string;
  /**
   * True only while there is no room to show yet, not during a refresh of a cached one.
   */
  loading: boolean;
  folders: RoomDetails['folders'];
  admins: RoomDetails['admins'];
  showPostsInHomeFeed: boolean;
  /** These three are undefined if the server sends none for the room. */
  settings?: RoomSettingItem[];
  options?: RoomOption[];
  pages?: RoomPageLink[];
}

/**
 * A component outside the provider gets this empty room and no exception.
 */
const DefaultContextProps: RoomInfoContextValue = {
  roomId: '',
  loading: false,
  folders: [],
  admins: [],
  settings: [],
  options: [],
  pages: [],
  showPostsInHomeFeed: false,
};

export const RoomInfoContext = createContext(DefaultContextProps);

export const useRoomInfoContext = () => useContext(RoomInfoContext);

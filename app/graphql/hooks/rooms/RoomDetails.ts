import type { RoomDetailsFieldsFragment } from '__generated__/operations';

/** An action that the server offers for a room. Labels are phrase ids. */
export interface RoomOption {
  /**
   * The client handles `delete_room`, `hide_show_feed`, `join_room` and `leave_room`. Any other option opens its
   * `href`.
   */
  id: string;
  label: string;
  icon: string;
  href?: string;
  /** Called for a plug-in's option instead of opening a link. */
  callback?: () => unknown;
}

export interface RoomPageLink {
  /** The value of the URL's `page` parameter. */
  key: string;
  label: string;
  icon: string;
  href: string;
}

export interface RoomSettingItem {
  key: string;
  label: string;
  icon: string;
  /** Selects the plural form of the label. */
  count?: number;
}

export interface RoomProps {
  /** The options of the folder filter. */
  options?: {
    label: string;
    value: string;
    disabled?: boolean;
    isGroupLabel?: boolean;
    suboption?: boolean;
  }[];
  defaultValue?: string;
  dashboards?: RoomPageLink[];
  selectedDashboard?: string;
  /** HTML about the room. */
  roomDetails?: string;
  roomActions?: RoomOption[];
  settings?: RoomSettingItem[];
  postCreationInfo?: {
    canRoomNotify: boolean;
    isRequestRoom: boolean;
    membersSubscribedToRoom: number;
    visibility: 'private' | 'public';
  };
}

interface FolderProps {
  email?: string;
  inboundEmail?: string;
}

export type RoomFolder = Omit<RoomDetailsFieldsFragment['folders'][number], 'typeSpecificProps'> & {
  typeSpecificProps?: FolderProps | null;
};

/** A room as returned by `useRoom`, with types for the server's JSON. */
export type RoomDetails = Omit<RoomDetailsFieldsFragment, 'folders' | 'typeSpecificProps'> & {
  folders: RoomFolder[];
  typeSpecificProps?: RoomProps | null;
};

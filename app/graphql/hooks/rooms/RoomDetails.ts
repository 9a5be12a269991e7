import type { RoomDetailsFieldsFragment } from '__generated__/operations';

/** One thing that a member can do with a room, as the platform offers it. Labels are phrase ids. */
export interface RoomOption {
  /** `delete_room`, `hide_show_feed`, `join_room` and `leave_room` are done here; any other one leads to its `href`. */
  id: string;
  label: string;
  icon: string;
  href?: string;
  /** What a plug-in's option does in place of leading anywhere. */
  callback?: () => unknown;
}

export interface RoomPageLink {
  /** The value of the address's `page`. */
  key: string;
  label: string;
  icon: string;
  href: string;
}

export interface RoomSettingItem {
  key: string;
  label: string;
  icon: string;
  /** Chooses the plural form of the label. */
  count?: number;
}

export interface RoomProps {
  /** What the folder filter offers. */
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

/** A room as `useRoom` gives it, with what the platform sends as JSON spelt out. */
export type RoomDetails = Omit<RoomDetailsFieldsFragment, 'folders' | 'typeSpecificProps'> & {
  folders: RoomFolder[];
  typeSpecificProps?: RoomProps | null;
};

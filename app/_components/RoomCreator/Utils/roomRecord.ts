import type { LegacySearchHit } from 'app/_components/MaterialSelect/Async/legacySearch';

export type PeopleSearchHit = LegacySearchHit;

export interface RoomCreatorFolder {
  /** A number for a stored folder. */
  folder_id: number | string;
  /** The `folder_id` that the wizard used before the folder was stored. */
  draft_id?: string;
  name: string;
  form_id?: number;
  loop_id?: number | 'temp';
  /** Fades in the row of a folder that was just added. */
  startAnimation?: boolean;
  [key: string]: unknown;
}

export const isStored = ({ folder_id }: RoomCreatorFolder) => Number.isInteger(Number(folder_id));

export interface AutoArchive {
  /** A string if typed, a number if stored. */
  days: number | string;
  folders: unknown[];
  status: 'active' | 'inactive';
}

/** The server stores this object without reading it, so unknown keys must be kept. */
export interface RoomMeta {
  auto_archive?: AutoArchive;
  postListRoute?: string;
  roomTab?: string;
  [key: string]: unknown;
}

export const ROOM_FLAGS = [
  'auto_subscribe',
  'default_hide_from_home',
  'loop_post_sort',
  'only_admin_can_create_posts',
  'prohibit_comments',
  'request_loop',
  'wiki_room',
] as const;

/** Flags that only the app's administrators see. */
export const ADMIN_FLAGS = ['dont_allow_home_feed_removal', 'users_can_leave_voluntarily'] as const;

export type RoomFlag = (typeof ROOM_FLAGS)[number] | (typeof ADMIN_FLAGS)[number];

/** Flags that the room doesn't have aren't shown. */
export type RoomOptions = Partial<Record<RoomFlag, boolean | number | string>> & { meta: RoomMeta };

/** The room in the wizard, with the server's property names. */
export interface RoomCreatorState {
  /** The current step: details, folders, settings or invitations. */
  page: number;
  /** 0 until the room exists. */
  loop_id: number;
  name: string;
  description: string | null;
  visibility: string;
  members: PeopleSearchHit[];
  admins: PeopleSearchHit[];
  groups: never[];
  folders: RoomCreatorFolder[];
  options: RoomOptions;
  /** The URLs of the preview images, and the files chosen for them. */
  loop_icon: string;
  loop_bg: string;
  loop_type: string;
  loop_icon_data: File | null;
  loop_bg_data: File | null;
  allowSave: boolean;
}

import type { LegacySearchHit } from 'app/_components/MaterialSelect/Async/legacySearch';

export type PeopleSearchHit = LegacySearchHit;

export interface RoomCreatorFolder {
  /** A number once the folder is stored. */
  folder_id: number | string;
  /** The `folder_id` that it had here before it was stored. */
  draft_id?: string;
  name: string;
  form_id?: number;
  loop_id?: number | 'temp';
  /** Added by hand, so its row fades in. */
  startAnimation?: boolean;
  [key: string]: unknown;
}

export const isStored = ({ folder_id }: RoomCreatorFolder) => Number.isInteger(Number(folder_id));

export interface AutoArchive {
  /** As typed, or as stored. */
  days: number | string;
  folders: unknown[];
  status: 'active' | 'inactive';
}

/** What the server keeps without reading it, with every key that the room brings. */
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

/** Only administrators of the app see these. */
export const ADMIN_FLAGS = ['dont_allow_home_feed_removal', 'users_can_leave_voluntarily'] as const;

export type RoomFlag = (typeof ROOM_FLAGS)[number] | (typeof ADMIN_FLAGS)[number];

/** A flag that the room doesn't have isn't offered. */
export type RoomOptions = Partial<Record<RoomFlag, boolean | number | string>> & { meta: RoomMeta };

/** The room as it stands in the wizard, under the server's names. */
export interface RoomCreatorState {
  /** The step: details, folders, settings, invitations. */
  page: number;
  /** 0 while the room doesn't exist. */
  loop_id: number;
  name: string;
  description: string | null;
  visibility: string;
  members: PeopleSearchHit[];
  admins: PeopleSearchHit[];
  groups: never[];
  folders: RoomCreatorFolder[];
  options: RoomOptions;
  /** Addresses to show the pictures by, and the files that were chosen for them. */
  loop_icon: string;
  loop_bg: string;
  loop_type: string;
  loop_icon_data: File | null;
  loop_bg_data: File | null;
  allowSave: boolean;
}

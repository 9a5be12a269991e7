/*
 * Builds the wizard's state from a room record and puts defaults where the record has gaps, so
 * that text fields get strings and lists get arrays. The result starts on page 1 with allowSave
 * false; useEditedRoom then sets both.
 */
import { publishedAppSettings } from 'app/_helpers/zelto';
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import { NO_ARCHIVING } from './RoomCreatorHelper';
import {
  ADMIN_FLAGS,
  type PeopleSearchHit,
  ROOM_FLAGS,
  type RoomCreatorFolder,
  type RoomCreatorState,
  type RoomMeta,
} from './roomRecord';

/** Converts a saved or new room to the wizard's state. */
export function getRoomDetails(info: RoomInfo): RoomCreatorState {
  const { name, description, visibility, folders, loop_type, loop_icon, admins, loop_id = 0 } = info;
  const banner = (info.loop_data as { loop_bg?: string } | null | undefined)?.loop_bg;
  // A flag that the record lacks is left out instead of becoming false, while a stored 0 is kept.
  const flags = [...ROOM_FLAGS, ...ADMIN_FLAGS].filter((flag) => info[flag] !== undefined);
  return {
    page: 1,
    loop_id,
    name: (name as string | null) ?? '',
    description: (description as string | null) ?? '',
    visibility: (visibility as string | undefined) ?? 'private',
    members: [],
    // For a saved room, only contains owners who are added now.
    admins: loop_id ? [] : ((admins as PeopleSearchHit[] | undefined) ?? []),
    groups: [],
    folders: ((folders as RoomCreatorFolder[] | null) ?? []).map((folder) => ({
      ...folder,
      name: folder.name ?? '',
    })),
    options: {
      ...Object.fromEntries(flags.map((flag) => [flag, info[flag]])),
      meta: (info.meta as RoomMeta | null) ?? { auto_archive: NO_ARCHIVING },
    },
    loop_icon: pictureUrl(loop_icon as string | null | undefined),
    loop_bg: pictureUrl(banner),
    loop_type: (loop_type as string | null) ?? '',
    loop_icon_data: null,
    loop_bg_data: null,
    allowSave: false,
  };
}

/** Saved images are relative to the file server. */
function pictureUrl(stored: string | null | undefined) {
  // Complete URLs pass unchanged and null becomes an empty string. A stored a/b.png becomes
  // cdn_url, a slash and a/b.png.
  if (!stored || /^https?:\/\//i.test(stored)) return stored ?? '';
  return `${publishedAppSettings().cdn_url ?? ''}/${stored}`;
}

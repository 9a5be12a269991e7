import { publishedAppSettings } from 'app/_helpers/zelto';
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import { useState } from 'react';
import { NO_ARCHIVING } from './RoomCreatorHelper';
import {
  ADMIN_FLAGS,
  type PeopleSearchHit,
  ROOM_FLAGS,
  type RoomCreatorFolder,
  type RoomCreatorState,
  type RoomMeta,
  type RoomOptions,
} from './roomRecord';

/** The room on which the wizard works, from the moment that it is opened; nothing reaches the server before a save. */
export function useRoomInWork(roomInfo: RoomInfo, page: number) {
  const [{ room, isChanged }, setWork] = useState(() => ({
    room: withAllowSave(getRoomDetails(roomInfo, page)),
    isChanged: false,
  }));
  type Next = (room: RoomCreatorState) => Partial<RoomCreatorState>;
  const update = (next: Next) =>
    setWork((work) => ({ room: withAllowSave({ ...work.room, ...next(work.room) }), isChanged: true }));
  return {
    room,
    isChanged,
    change: (changes: Partial<RoomCreatorState>) => update(() => changes),
    changeFolders: (next: (folders: RoomCreatorFolder[]) => RoomCreatorFolder[]) =>
      update(({ folders }) => ({ folders: next(folders) })),
    changeOptions: (changes: Partial<RoomOptions>) =>
      update(({ options }) => ({ options: { ...options, ...changes } })),
    changeMeta: (changes: RoomMeta) =>
      update(({ options }) => ({ options: { ...options, meta: { ...options.meta, ...changes } } })),
    /** A picture that was chosen later takes the place of one that is still being read. */
    showPicture: (type: 'loop_bg' | 'loop_icon', file: File, address: string) =>
      update((now) => (now[`${type}_data`] === file ? { [type]: address } : {})),
    goTo: (page: number) => setWork((work) => ({ ...work, room: { ...work.room, page } })),
  };
}

const withAllowSave = (room: RoomCreatorState): RoomCreatorState => ({
  ...room,
  allowSave: Boolean(room.name.trim() && room.folders[0]?.name.trim()),
});

/** What the wizard takes from a stored room, or from one that it has just begun. */
function getRoomDetails(info: RoomInfo, page: number): RoomCreatorState {
  const { name, description, visibility, folders, loop_type, loop_icon, admins, loop_id = 0 } = info;
  const banner = (info.loop_data as { loop_bg?: string } | null | undefined)?.loop_bg;
  const flags = [...ROOM_FLAGS, ...ADMIN_FLAGS].filter((flag) => info[flag] !== undefined);
  return {
    page,
    loop_id,
    name: (name as string | null) ?? '',
    description: (description as string | null) ?? '',
    visibility: (visibility as string | undefined) ?? 'private',
    members: [],
    // Of a stored room, only whoever becomes an owner now.
    admins: loop_id ? [] : ((admins as PeopleSearchHit[] | undefined) ?? []),
    groups: [],
    folders: (folders as RoomCreatorFolder[] | null) ?? [],
    options: {
      ...Object.fromEntries(flags.map((flag) => [flag, info[flag]])),
      meta: (info.meta as RoomMeta | null) ?? { auto_archive: NO_ARCHIVING },
    },
    loop_icon: loop_icon === undefined ? '' : pictureAddress(loop_icon as string | null) || appIcon(),
    loop_bg: pictureAddress(banner),
    loop_type: (loop_type as string | null) ?? '',
    loop_icon_data: null,
    loop_bg_data: null,
    allowSave: false,
  };
}

const appIcon = () => publishedAppSettings().app_icon_url ?? '';

/** Stored pictures are relative to the content server. */
function pictureAddress(stored: string | null | undefined) {
  if (!stored || /^https?:\/\//i.test(stored)) return stored ?? '';
  return `${publishedAppSettings().cdn_url ?? ''}/${stored}`;
}

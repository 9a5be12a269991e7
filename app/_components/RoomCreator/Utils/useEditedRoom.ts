/*
 * Holds the edited room and whether it was edited in one state object, so both change in the same
 * render. Edits go through update, which recalculates allowSave; goTo bypasses it.
 */
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import { useState } from 'react';
import { getRoomDetails } from './roomDetails';
import type { RoomCreatorFolder, RoomCreatorState, RoomMeta, RoomOptions } from './roomRecord';

/** The state of the room in the wizard. Nothing is sent before it is saved. */
export function useEditedRoom(roomInfo: RoomInfo, page: number) {
  // The initializer runs on the first render only, so a different roomInfo needs a new mount.
  const [{ room, isChanged }, setWork] = useState(() => ({
    room: withAllowSave({ ...getRoomDetails(roomInfo), page }),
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
    // Merges into meta, whereas changeOptions would replace it whole and lose the other keys.
    changeMeta: (changes: RoomMeta) =>
      update(({ options }) => ({ options: { ...options, meta: { ...options.meta, ...changes } } })),
    /** Ignores an image that has finished loading after another one was selected. */
    showPicture: (type: 'loop_bg' | 'loop_icon', file: File, url: string) =>
      update((now) => (now[`${type}_data`] === file ? { [type]: url } : {})),
    // Leaves isChanged alone, so looking through the steps doesn't count as an edit.
    goTo: (page: number) => setWork((work) => ({ ...work, room: { ...work.room, page } })),
  };
}

/**
 * Only the first folder's name counts; blanks don't, and an empty list gives false.
 */
const withAllowSave = (room: RoomCreatorState): RoomCreatorState => ({
  ...room,
  allowSave: Boolean(room.name.trim() && room.folders[0]?.name.trim()),
});

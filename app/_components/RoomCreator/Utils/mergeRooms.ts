import { phrase } from 'app/_helpers/phrase';
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import { isEqual } from 'es-toolkit';
import { getRoomDetails } from './roomDetails';
import { isStored, type RoomCreatorFolder, type RoomCreatorState } from './roomRecord';

/** Flags are stored as numbers and become booleans once they are changed. */
const isSame = (one: unknown, other: unknown) =>
  isEqual(typeof one === 'boolean' ? Number(one) : one, typeof other === 'boolean' ? Number(other) : other);

/**
 * Merges the member's edits with what others have changed in the room since it was `opened`. Where both changed the
 * same value, the member's edit wins; `replaced` names the texts that it overwrites.
 */
export function mergeRooms(opened: RoomInfo, mine: RoomCreatorState, stored: RoomInfo) {
  const [before, theirs] = [getRoomDetails(opened), getRoomDetails(stored)];
  const replaced: string[] = [];
  const join = <Value>(was: Value, own: Value, now: Value, name?: string) => {
    if (isSame(own, was)) return now;
    if (name !== undefined && !isSame(now, was) && !isSame(now, own)) replaced.push(name);
    return own;
  };
  const mergeAll = <Values extends object>(was: Values, own: Values, now: Values) =>
    Object.fromEntries(
      Object.entries({ ...now, ...own }).map(([key, value]) => {
        const name = key as keyof Values;
        return [key, join<unknown>(was[name], value, now[name])];
      }),
    ) as Values;

  const find = ({ folder_id }: RoomCreatorFolder, { folders }: RoomCreatorState) =>
    folders.find((folder) => folder.folder_id === folder_id);
  const folders = mine.folders.flatMap((folder) => {
    const [was, now] = [find(folder, before), find(folder, theirs)];
    if (!was || !now) return isStored(folder) ? [] : folder;
    return { ...folder, name: join(was.name, folder.name, now.name, now.name) };
  });
  // If only the response to an earlier save was lost, the member's new folder is stored already.
  const isMine = ({ draft_id }: RoomCreatorFolder) =>
    mine.folders.some(({ folder_id }) => folder_id === draft_id);
  const added = theirs.folders.filter((folder) => !find(folder, before) && !isMine(folder));

  const { meta, ...flags } = mine.options;
  const options = {
    ...mergeAll(before.options, { ...flags, meta }, theirs.options),
    meta: mergeAll(before.options.meta, meta, theirs.options.meta),
  };
  const room: RoomCreatorState = {
    ...mine,
    name: join(before.name, mine.name, theirs.name, theirs.name),
    description: join(before.description, mine.description, theirs.description, phrase('room_description')),
    visibility: join(before.visibility, mine.visibility, theirs.visibility),
    folders: [...folders, ...added],
    options,
  };
  return { room, replaced };
}

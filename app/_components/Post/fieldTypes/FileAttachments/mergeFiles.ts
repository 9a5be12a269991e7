import { byEntry, byPart, type Merge } from 'app/_helpers/mergeVersions';
import { isEqual } from 'es-toolkit';
import type { FileItem } from './FileItem';

/** What a member can change in a file. Posters have a new URL in each response, so only a selected one counts. */
const editableParts = ({ note, required, thumbnailUrl, saved }: FileItem) => ({
  note: note || undefined,
  required: required || undefined,
  poster: thumbnailUrl === saved?.thumbnailUrl ? undefined : thumbnailUrl,
});

const mergeParts = byPart<ReturnType<typeof editableParts>>();

const mergeFile: Merge<FileItem> = ({ base, edited, now }, rule) => {
  const own = editableParts(edited);
  const merged = mergeParts({ base: editableParts(base), edited: own, now: editableParts(now) }, rule);
  if (isEqual({ ...own, ...merged }, own)) return edited;
  const { note = '', required = false, poster = now.saved?.thumbnailUrl } = merged;
  return { ...edited, saved: now.saved, note, required, thumbnailUrl: poster };
};

/** Merges lists of files one by one, with their captions. */
export const mergeFiles = byEntry<FileItem>({ getKey: ({ id }) => id, mergeEntry: mergeFile });

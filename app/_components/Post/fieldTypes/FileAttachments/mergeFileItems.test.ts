/*
 * Runs mergeFileItems on small lists and compares the result as a short text. Each case starts
 * from the same three saved files and varies the member's list and the newer record.
 */
import { expect, test } from 'vitest';
import { type FileItem, savedAttachmentToFileItem } from './FileItem';
import { mergeFileItems } from './mergeFileItems';

/**
 * The note is inside the saved record, as on the server. The cast allows a record with just these
 * two fields.
 */
const saved = (id: number, note = ''): FileItem => ({ id, saved: { id, note } as never });
/**
 * Converted like a real saved file, so without changes it counts as unedited.
 */
const edited = (id: number, changes: Partial<FileItem> = {}): FileItem => ({
  ...savedAttachmentToFileItem(saved(id)),
  ...changes,
});

const before = [saved(1), saved(2), saved(3)];

// In the fourth case, file 3 is missing from the record and isn't the member's own, so it goes.
// File 4 is new and comes last, while 2 and 1 keep the member's order.
test.for<[what: string, edited: FileItem[], now: FileItem[], merged: string]>([
  [
    'an unedited list is replaced by the saved files',
    [edited(1), edited(2), edited(3)],
    [saved(3), saved(1)],
    '3 1',
  ],
  [
    'a removed file and an edited caption are kept',
    [edited(1), edited(3, { note: 'Sea' })],
    [...before],
    '1 3:Sea',
  ],
  [
    'an added file is kept if the saved files don’t contain it yet',
    [...before.map(({ id }) => edited(Number(id))), edited(9)],
    [...before],
    '1 2 3 9',
  ],
  [
    'files that others added or removed are added or removed',
    [edited(2, { note: 'Sea' }), edited(1), edited(3)],
    [saved(1), saved(2), saved(4, 'Map')],
    '2:Sea 1 4:Map',
  ],
  [
    'a removed file can be restored until its removal is saved',
    [edited(1), edited(2, { deleted: true }), edited(3)],
    [...before],
    '1 (2) 3',
  ],
  [
    'a removed file disappears once its removal is saved',
    [edited(1), edited(2, { deleted: true }), edited(3)],
    [saved(1), saved(3)],
    '1 3',
  ],
])('mergeFileItems: %s', ([, list, now, merged]) => {
  // Only file 9 counts as added by the member, so it stays though the record lacks it.
  const items = mergeFileItems({ before, edited: list, now, isOwn: ({ id }) => id === 9 });
  // Writes a deleted file as "(2)", one with a note as "3:Sea" and others as the bare id.
  const texts = items.map(({ id, note, deleted }) =>
    deleted ? `(${id})` : `${id}${note ? `:${note}` : ''}`,
  );
  expect(texts.join(' ')).toBe(merged);
});

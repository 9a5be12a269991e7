import { expect, test } from 'vitest';
import { type FileItem, savedAttachmentToFileItem } from './FileItem';
import { mergeFileItems } from './mergeFileItems';

const saved = (id: number, note = ''): FileItem => ({ id, saved: { id, note } as never });
const edited = (id: number, changes: Partial<FileItem> = {}): FileItem => ({
  ...savedAttachmentToFileItem(saved(id)),
  ...changes,
});

const before = [saved(1), saved(2), saved(3)];

test.for<[what: string, edited: FileItem[], now: FileItem[], merged: string]>([
  ['an untouched list follows the record', [edited(1), edited(2), edited(3)], [saved(3), saved(1)], '3 1'],
  ['a removal and a caption stay', [edited(1), edited(3, { note: 'Sea' })], [...before], '1 3:Sea'],
  [
    'a new file stays although an older record lacks it',
    [...before.map(({ id }) => edited(Number(id))), edited(9)],
    [...before],
    '1 2 3 9',
  ],
  [
    'what others add and remove counts',
    [edited(2, { note: 'Sea' }), edited(1), edited(3)],
    [saved(1), saved(2), saved(4, 'Map')],
    '2:Sea 1 4:Map',
  ],
  [
    'a removed file can come back until its removal is saved',
    [edited(1), edited(2, { deleted: true }), edited(3)],
    [...before],
    '1 (2) 3',
  ],
  ['then not any more', [edited(1), edited(2, { deleted: true }), edited(3)], [saved(1), saved(3)], '1 3'],
])('%s', ([, list, now, merged]) => {
  const items = mergeFileItems({ before, edited: list, now, isOwn: ({ id }) => id === 9 });
  const texts = items.map(({ id, note, deleted }) =>
    deleted ? `(${id})` : `${id}${note ? `:${note}` : ''}`,
  );
  expect(texts.join(' ')).toBe(merged);
});

/*
 * Checks how edits are merged with a newer record of the same post, mainly through a table of
 * cases written as short strings. The kind of a case turns these into the saved format for the
 * base and the newer record, and into the editor's format for the edits, then turns the merged
 * value back into a string. The result also goes to findConflicts, since mergeEdits keeps the
 * older text in the base where a conflict remains. Separate tests cover earlier saves, incomplete
 * responses, events and recipients.
 */
import {
  type Attachment,
  type FileItem,
  savedAttachmentToFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { afterEach, expect, test, vi } from 'vitest';
import { mergeEdits } from './mergeEdits';
import { findConflicts } from './textConflicts';
import type { SavedPost } from './types';

afterEach(() => void vi.unstubAllEnvs());

/** Files are written as "1 2:caption". */
const toAttachments = (text: string) =>
  text
    .split(' ')
    .filter(Boolean)
    .map((file) => {
      const [id, note = ''] = file.split(':');
      // The url differs on each call, so the same file has another one in the base than in the
      // newer record. The expected results therefore can't rest on equal urls.
      return { id: Number(id), note, url: `/${Math.random()}` } as Attachment;
    });
/**
 * Splitting an empty string gives one empty entry, which would become a user with id 0.
 */
const toUserIds = (text: string) => (text ? text.split(',').map((id) => ({ user_id: Number(id) })) : []);

/** How a field of each kind is saved, and how the editor has it. */
const kinds = {
  text: { save: (text: string) => text, edit: (text: string) => text, show: (value: unknown) => value },
  assignees: {
    save: toUserIds,
    // Turns "1,3" into "users-1,users-3", the format of the picker.
    edit: (text: string) => text.replace(/\d+/g, 'users-$&'),
    show: (value: unknown) => String(value).replaceAll('users-', ''),
  },
  files: {
    save: toAttachments,
    edit: (text: string) =>
      toAttachments(text).map((saved) => savedAttachmentToFileItem({ id: saved.id, saved })),
    show: (value: unknown) =>
      (value as FileItem[]).map(({ id, note }) => (note ? `${id}:${note}` : id)).join(' '),
  },
};

interface Case {
  kind: keyof typeof kinds;
  base: string;
  edited: string;
  now: string;
  /** Undefined if the editor shows the newer version. */
  merged?: string;
  hasConflict?: boolean;
  why: string;
}

// In the assignees case with "1,2,3", others have removed 1 and added 5. Taking 1 out of the
// member's "1,3,4" and appending 5 gives "3,4,5", and 2 stays removed. In the last files case, 3
// goes and 4 comes, while the member's order and caption stay.
test.for<Case>([
  { kind: 'text', base: 'Tea', edited: 'Tea', now: 'Coffee', why: 'the member has undone their edit' },
  {
    kind: 'text',
    base: 'Tea',
    edited: 'Cake',
    now: 'Tea',
    merged: 'Cake',
    why: 'nobody else has changed it',
  },
  {
    kind: 'text',
    base: 'Tea',
    edited: 'Cake ',
    now: 'Cake',
    merged: 'Cake ',
    why: 'both have made the same change',
  },
  {
    kind: 'text',
    base: 'Tea',
    edited: 'Cake',
    now: 'Coffee',
    merged: 'Cake',
    hasConflict: true,
    why: 'both have changed it',
  },
  {
    kind: 'text',
    base: '',
    edited: 'Tea at five',
    now: 'Tea',
    merged: 'Tea at five',
    hasConflict: true,
    why: 'both have started it',
  },
  {
    kind: 'assignees',
    base: '1,2,3',
    edited: '1,3,4',
    now: '2,3,5',
    merged: '3,4,5',
    why: 'both have added and removed somebody',
  },
  { kind: 'assignees', base: '', edited: '4', now: '', merged: '4', why: 'nobody else has changed them' },
  {
    kind: 'files',
    base: '1 2 3',
    edited: '1 2 3',
    now: '3 1',
    merged: '3 1',
    why: 'the member has changed nothing',
  },
  {
    kind: 'files',
    base: '1 2 3',
    edited: '1 3:Sea 9',
    now: '1 2 3',
    merged: '1 3:Sea 9',
    why: 'nobody else has changed them',
  },
  {
    kind: 'files',
    base: '1 2 3',
    edited: '2:Sea 1 3',
    now: '1 2 4:Map',
    merged: '2:Sea 1 4:Map',
    why: 'both have changed them',
  },
])(
  '$kind "$edited", based on "$base", now "$now": $why',
  ({ kind, base, edited, now, merged, hasConflict = false }) => {
    const { save, edit, show } = kinds[kind];
    // The post names no field type, so the kind has to be recognized from the edited and saved
    // values.
    const toPost = (text: string): SavedPost => ({
      id: 1,
      content: { form: { field: { value: save(text) } } },
    });
    const edits = { content: { form: { field: { value: edit(edited) } } }, base: toPost(base) };
    const result = mergeEdits(edits, toPost(now));
    // Undefined once the merge has removed the edit, which matches a case without merged.
    const field = result.content.form.field as { value: unknown } | undefined;
    expect(field && show(field.value)).toBe(merged);
    expect(findConflicts(result, toPost(now))).toEqual(hasConflict ? ['field'] : []);
  },
);

const post = (content: SavedPost['content']): SavedPost => ({ id: 1, content });

test.for(['answered', 'unanswered'] as const)(
  "an %s save from here doesn't count as a change by others",
  (kind) => {
    // The save accounts for "Tea" and user 12, so only user 40 is somebody else's addition.
    // Compared with the empty base alone, 12 would count as added too and return to the list that
    // the member has cleared.
    const base = post({ title: '', mentions: [] });
    const sent = { content: { title: 'Tea', mentions: '12' }, base };
    const now = post({ title: 'Tea', mentions: [{ user_id: 12 }, { user_id: 40 }] });
    const merged = mergeEdits({ content: { title: 'Tea at five', mentions: '' }, base }, now, {
      [kind]: sent,
    });
    expect(merged.content).toEqual({ title: 'Tea at five', mentions: '40' });
    expect(findConflicts(merged, now)).toEqual([]);
  },
);

test('a response without the saved values removes nothing from the editor', () => {
  const [file] = kinds.files.edit('7');
  // The empty response must not be read as others having removed the title, the mention and the
  // file.
  const sent = { content: { title: 'Tea', mentions: '12', attachments: [file as FileItem] }, base: post({}) };
  expect(mergeEdits(sent, post({}), { answered: sent }).content).toEqual(sent.content);
});

test('an edited event takes over a new date from another member, even if the device has changed time zones', () => {
  const event = (day: string, changes = {}) => ({
    allDayChecked: true,
    start_datetime: Date.parse(`${day}T00:00:00Z`) / 1000,
    end_datetime: null,
    creator_timezone: 'UTC',
    lockout: false,
    reminders: [],
    ...changes,
  });
  const withEvent = (value: unknown) => ({ form: { event: { value } } });
  vi.stubEnv('TZ', 'Asia/Tokyo');
  // Only lockout differs from the base, so the date comes from the newer record.
  const edits = {
    content: withEvent(event('2027-03-27', { lockout: true })),
    base: post(withEvent(event('2027-03-27'))),
  };
  expect(mergeEdits(edits, post(withEvent(event('2027-03-29')))).content.form.event.value).toMatchObject({
    lockout: true,
    start_datetime: Date.parse('2027-03-29T00:00:00+09:00') / 1000,
    creator_timezone: 'Asia/Tokyo',
  });
});

test('edits that an earlier version has stored without their base replace what is there', () => {
  const now: SavedPost = { id: 1, privatePostRecipients: [{ id: 5 }, { id: 7 }], content: { title: 'Tea' } };
  // The base has no recipients, so mergeEdits fills them in from the newer record as 5 and 7. The
  // member's list then counts as having removed 7, instead of 7 counting as added by others.
  const edits = { content: {}, recipientUserIds: [5], base: { id: 1, content: { title: '' } } };
  expect(mergeEdits(edits, now).recipientUserIds).toEqual([5]);
});

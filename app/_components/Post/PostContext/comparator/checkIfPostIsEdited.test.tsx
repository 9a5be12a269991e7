/*
 * Checks the comparison of an editor state with one saved post. Each row of the table pairs edits
 * that mean the same as the saved post with edits that differ, so it covers both false alarms and
 * missed changes. The editor and the server write many values differently, and the rows pin down
 * which of these forms count as equal. A separate test covers the cover image of a post that had
 * none.
 */
import { DEFAULT_INITIAL_STATE } from 'app/_components/Post/PostContext/reducer';
import type { EditorState, SavedPost } from 'app/_components/Post/PostContext/types';
import type { FormDefinition } from 'app/graphql/hooks/forms/getForm';
import { expect, test } from 'vitest';
import { checkIfPostIsEdited } from './checkIfPostIsEdited';

/**
 * The cast lets the same object serve as an attachment, as the value of a field and as the saved
 * file of an item.
 */
const file = (id: number) =>
  ({ id, name: `${id}.png`, note: '', thumbnailUrl: `/${id}`, required: false, inline: false }) as never;
/**
 * Has no thumbnailUrl of its own, which means that the member hasn't selected a poster.
 */
const item = (id: number, changes = {}) => ({ id, note: '', saved: file(id), ...changes });

/**
 * Holds values in the server's form. The title is escaped, so the editor's "Q&A" has to match
 * "Q&amp;A". Member 9 is both the author and a recipient, and the row about recipients leaves 9
 * out without counting as edited. The cover "/1" is the thumbnail of file 1.
 */
const saved: SavedPost = {
  id: 1,
  room: { id: 3 },
  folder: { id: 4 },
  user: { id: 9 },
  privatePostRecipients: [{ id: 9 }, { id: 5 }, { id: -100, email: 'ada@example.com' }],
  content: {
    title: 'Q&amp;A',
    coverUrl: '/1',
    attachments: [file(1), file(2)],
    tags: ['pier'],
    mentions: [{ user_id: 12 }, { user_id: 40 }],
    form: {
      body: { value: '<p>Tea</p>' },
      assigned_to: { value: [{ user_id: 5 }, { group_id: 7 }] },
      prereq_ids: { value: [{ alt_post_id: 'A-1' }, { alt_post_id: 'B-2' }] },
      photos: { value: [file(3)] },
      contact: { value: { button_label: 'Ask' } },
      viewer_input: { value: { max_responses: '5', total_attending: 2 } },
    },
  },
};
/**
 * The types decide how a field is compared. The saved post has no value for place and status,
 * which the rows about an empty field and a default value rely on.
 */
const types = {
  body: 'textarea',
  place: 'textarea',
  assigned_to: 'mention',
  prereq_ids: 'prereq_ids',
  photos: 'images',
  contact: 'contact',
  viewer_input: 'viewer_input',
  status: 'dropdown',
};
const form = { fields: Object.entries(types).map(([name, type]) => ({ name, type })) } as FormDefinition;

const content = (edits: EditorState['content']) => ({ content: edits });
/**
 * Sets a single field. Fields that are missing from the state count as untouched, so a row needs
 * to name only what it tests.
 */
const field = (name: string, value: unknown) => content({ form: { [name]: { value } } });

// The first entry of a row fills in the title. For example, assigned_to is "users-5,groups-7" in
// the editor and a list of objects in the saved post, and the two are equal until the group is
// removed. A status of "Open" is no edit although nothing is saved, because it is the form's
// default.
test.for<[what: string, same: Partial<EditorState>, changed: Partial<EditorState>]>([
  ['the folder', { roomId: 3, folderId: 4 }, { roomId: 3, folderId: 5 }],
  [
    'the recipients, in any order, by id or address',
    { recipientUserIds: [5], recipientEmails: ['Ada@example.com'] },
    { recipientUserIds: [5], recipientEmails: [] },
  ],
  ['the title', content({ title: 'Q&A' }), content({ title: '' })],
  [
    'the order of files',
    content({ attachments: [item(1), item(2)] }),
    content({ attachments: [item(2), item(1)] }),
  ],
  [
    'a caption',
    content({ attachments: [item(1), item(2)] }),
    content({ attachments: [item(1), item(2, { note: 'Sea' })] }),
  ],
  ['the cover', content({ coverAttachmentId: 1 }), content({ coverAttachmentId: null })],
  ['mentions', content({ mentions: '12,40' }), content({ mentions: '' })],
  ['hashtags', content({ tags: 'pier' }), content({ tags: [] })],
  ['a text', field('body', '<p>Tea</p>'), field('body', '')],
  ['an empty field', field('place', '<p><br></p>'), field('place', '<p>Pier</p>')],
  ['named members and groups', field('assigned_to', 'users-5,groups-7'), field('assigned_to', 'users-5')],
  ['lessons to complete first', field('prereq_ids', 'A-1,B-2'), field('prereq_ids', 'B-2')],
  ['a contact', field('contact', { button_label: 'Ask', id: undefined }), field('contact', { id: 5 })],
  [
    'the number of seats',
    field('viewer_input', { max_responses: '5', total_attending: 1 }),
    field('viewer_input', { max_responses: '6', total_attending: 2 }),
  ],
  [
    'a default value of the form',
    { ...field('status', 'Open'), defaults: { status: { value: 'Open' } } },
    { ...field('status', 'Closed'), defaults: { status: { value: 'Open' } } },
  ],
  ['the files of a field', field('photos', [item(3)]), field('photos', [])],
])('a post counts as edited if %s differs from the saved one', ([, same, changed]) => {
  const isEdited = (edits: Partial<EditorState>) =>
    checkIfPostIsEdited({ state: { ...DEFAULT_INITIAL_STATE, ...edits }, saved, form });
  // Both results are compared at once, so a failure shows whether an equal value was reported or a
  // change was missed.
  expect([isEdited(same), isEdited(changed)]).toEqual([false, true]);
});

test('a first cover counts as an edit until it is saved, even if the image has no separate preview', () => {
  // Without a thumbnail, the cover can only be recognised by the full URL of the image.
  const picture = { ...(file(1) as object), url: '/1.png', thumbnailUrl: null } as never;
  const state = { ...DEFAULT_INITIAL_STATE, ...content({ coverAttachmentId: 1 }) };
  const isEdited = (coverUrl: string | null) =>
    checkIfPostIsEdited({
      state,
      saved: { ...saved, content: { ...saved.content, coverUrl, attachments: [picture] } },
      form,
    });
  // With no saved cover, file 1 is found among the attachments but isn't the cover yet, which is
  // an edit. Once coverUrl is "/1.png" it matches the file's URL, and the edit is gone.
  expect([isEdited(null), isEdited('/1.png')]).toEqual([true, false]);
});

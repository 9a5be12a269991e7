/*
 * Checks the functions that turn a room into wizard state, state into a save payload, and the
 * edits of two administrators into one room. The tests call them with plain objects and render
 * nothing. Several build their input with getRoomDetails, so its defaults are part of what they
 * check.
 */
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { expect, test } from 'vitest';
import { mergeRooms } from './mergeRooms';
import {
  cleanStateForSaving,
  getAllPossibleRoomEntryTabAndListForFormTypes,
  getDefaultRoomEntryTabAndListForFormTypes,
  remoteUpdateForm,
  roomInfoTemplater,
} from './RoomCreatorHelper';
import { getRoomDetails } from './roomDetails';
import type { AutoArchive } from './roomRecord';

const form = (form_id: number, form_type_name: string): FormDefinition => ({
  form_id,
  name: `Form ${form_id}`,
  form_type_name,
  fields: [],
});
/**
 * Two forms have the type task, so the first test can tell a folder that names its form (3) from
 * one that gets the first form of its type (2).
 */
const FORMS = { forms: [form(1, 'discussion'), form(2, 'task'), form(3, 'task')] };

test('a new room gets the options and folders of its type, except folders whose form no longer exists', () => {
  const type = {
    name: 'Group Tasks',
    folders: [{ form: 'task', form_id: 3, folder_name: 'All' }, { form: 'task' }, { form: 'policy' }],
    room_options: { loopEditWikiRoom: 1 },
  };
  const room = getRoomDetails(roomInfoTemplater(type, { user_id: 7 }, FORMS));
  expect(room).toMatchObject({ name: '', loop_type: 'Group Tasks', admins: [{ user_id: 7 }] });
  // toMatchObject also compares the length of arrays, so this proves that the policy folder is
  // dropped. The second folder has no folder_name and takes the name of its form.
  expect(room.folders).toMatchObject([
    { form_id: 3, name: 'All' },
    { form_id: 2, name: 'Form 2' },
  ]);
  // Compares only which options exist, not their values; sorting keeps the order of the keys out
  // of the test.
  expect(Object.keys(room.options).sort()).toEqual([
    'default_hide_from_home',
    'dont_allow_home_feed_removal',
    'meta',
    'only_admin_can_create_posts',
    'wiki_room',
  ]);
});

test('getRoomDetails gives a folder without a name an empty one', () => {
  expect(getRoomDetails({ loop_id: 4, folders: [{ folder_id: 1 }] }).folders).toEqual([
    { folder_id: 1, name: '' },
  ]);
});

test('a form that was created for a folder is assigned to that folder only', () => {
  // Both folders start with form 1, so a change that matched by form instead of by folder would
  // show up in the first one.
  const folders = [
    { folder_id: 1, name: 'One', form_id: 1 },
    { folder_id: '_a', name: 'New', form_id: 1 },
  ];
  const { folders: changed } = remoteUpdateForm({ roomInfo: { folders }, customizeFromFolderID: '_a' }, 9);
  expect(changed).toEqual([folders[0], { ...folders[1], form_id: 9 }]);
});

test('members are sent as user ids, group ids or email addresses', () => {
  const room = getRoomDetails({ loop_id: 4 });
  // Covers both forms of a group id, with and without the prefix, and a member of unknown type
  // whose user_id still puts it among the users.
  const members = [
    { _id: 'a', type: 'users', user_id: 7 },
    { _id: 'b', type: 'groups', id: 'groups-12' },
    { _id: 'c', type: 'groups', id: 5 },
    { _id: 'd', type: 'unknown', name: 'kim@example.com' },
    { _id: 'e', type: 'unknown', user_id: 9 },
  ];
  expect(cleanStateForSaving({}, { ...room, members })).toMatchObject({
    members: { user_ids: '7,9', group_ids: '12,5', unknowns: 'kim@example.com' },
    admins: { user_ids: '', group_ids: '', unknowns: '' },
  });
});

test.each<[Partial<AutoArchive> | undefined, unknown]>([
  [{ days: 30, status: 'active' }, 30],
  [{ days: 30, status: 'inactive' }, false],
  [{ days: '', status: 'active' }, undefined],
  [undefined, false],
])('cleanStateForSaving sends the auto-archive setting %o as %s', (auto_archive, sent) => {
  // In the last case meta exists but has no auto_archive, so getRoomDetails doesn't fill in
  // NO_ARCHIVING and cleanStateForSaving has to cope with the gap.
  const room = getRoomDetails({ loop_id: 4, meta: { auto_archive } });
  // toBe keeps undefined, for active archiving with no days typed, apart from false, for archiving
  // that is off.
  expect(cleanStateForSaving({}, room).auto_archive).toBe(sent);
});

test.each([
  [[], 0, 'details'],
  [['help_desk'], 'allOpen', 'helpDesk'],
  [['policy'], 0, 'policy'],
  [['event', 'event_vo'], 0, 'details'],
])('a room with forms for %j opens with list %s and tab %s', (types, postListDefault, roomTabDefault) => {
  expect(getDefaultRoomEntryTabAndListForFormTypes(types)).toEqual({ postListDefault, roomTabDefault });
});

test('a room with both event types has one events tab', () => {
  // toEqual checks length and order, so a second events entry would fail.
  expect(getAllPossibleRoomEntryTabAndListForFormTypes(['event', 'event_vo'])).toEqual({
    postListDefaultOptions: ['room', 'upcomingEvents'],
    roomTabDefaultOptions: ['details', 'analytics', 'events'],
  });
});

test('mergeRooms merges the edits of two administrators', () => {
  const folder = (folder_id: number, name: string) => ({ folder_id, name, form_id: 1 });
  // The common starting point: a value counts as changed by either side only if it differs from
  // this one.
  const opened = {
    loop_id: 4,
    name: 'Boats',
    description: 'Old',
    wiki_room: 0,
    prohibit_comments: 0,
    meta: { roomTab: 'details' },
    folders: [folder(1, 'One'), folder(2, 'Two'), folder(3, 'Three')],
  };
  const mine = getRoomDetails({
    ...opened,
    description: 'Mine',
    wiki_room: true,
    meta: { roomTab: 'details', postListRoute: 'room' },
    folders: [folder(1, 'First'), folder(2, 'Two'), folder(3, 'Three'), { folder_id: '_a', name: 'New' }],
  });
  const { room, replaced } = mergeRooms(opened, mine, {
    ...opened,
    name: 'Ships',
    description: 'Theirs',
    prohibit_comments: 1,
    meta: { roomTab: 'tasks' },
    // The last folder is from the member's own earlier save, whose response was lost.
    folders: [
      folder(1, 'One'),
      folder(2, 'Second'),
      folder(5, 'Five'),
      { ...folder(6, 'Nwe'), draft_id: '_a' },
    ],
  });
  expect(room).toMatchObject({ name: 'Ships', description: 'Mine' });
  expect(room.options).toMatchObject({
    wiki_room: true,
    prohibit_comments: 1,
    meta: { roomTab: 'tasks', postListRoute: 'room' },
  });
  // First is the member's rename and Second the other's. Three is gone because it was stored and
  // others deleted it. New stays as the member's draft, and Nwe is left out because its draft_id
  // is that draft's id. Five is appended.
  expect(room.folders.map(({ name }) => name)).toEqual(['First', 'Second', 'New', 'Five']);
  // Only the description was changed by both sides to different values; the name was changed by
  // one side alone.
  expect(replaced).toHaveLength(1);
});

import type { Database } from '../database';
import { follow } from '../domains/rooms/subscriptions';
import type { Chance } from './chance';
import type { addForms, FormName } from './forms';

/** The rooms by the form of their posts; a leading "*" marks a private one. */
const ROOMS: Partial<Record<FormName, string[]>> = {
  Discussion: [
    'All Hands',
    'Ferry Crews',
    'Guest Houses',
    '*Boatyard',
    'Kitchen & Galley',
    'North Pier',
    'South Pier',
    'Ideas & Improvements',
    'Buy, Sell & Lend',
    'Photo Wall',
    '*Leadership',
    'New Here?',
  ],
  Event: ['Company Calendar', 'Sports & Outings'],
  Task: ['Season Opening', '*Dry Dock 2027', 'Website Refresh'],
  'Training Lesson': ['Safety at Sea', 'Service School'],
  Policy: ['House Rules', '*Staff Handbook'],
  'Help Desk': ['IT Help Desk'],
  'Repair Request': ['Repairs & Supplies'],
  Listing: ['Staff Housing'],
  'Sales Presentation': ['Press & Presentations'],
};

const FOLDERS = ['General', 'News', 'Questions'];

export interface SampleRoom {
  id: number;
  type: string;
  formId: number;
  folderIds: number[];
  memberIds: number[];
}

export function addRooms(
  database: Database,
  memberIds: number[],
  forms: ReturnType<typeof addForms>,
  chance: Chance,
): SampleRoom[] {
  return Object.entries(ROOMS).flatMap(([form, names]) =>
    names.map((name) => {
      const isPrivate = name.startsWith('*');
      const id = database.run(
        'INSERT INTO rooms (name, is_private) VALUES (?, ?)',
        name.replace('*', ''),
        isPrivate ? 1 : 0,
      );
      const { id: formId, type } = forms[form as FormName];
      const folderIds = FOLDERS.map((folder) =>
        database.run(
          'INSERT INTO folders (room_id, name, form_id, form_type, email) VALUES (?, ?, ?, ?, ?)',
          id,
          folder,
          formId,
          type,
          `${id}.${folder.toLowerCase()}@in.harbourpine.example`,
        ),
      );
      // The four who are named for signing in are in every room but the private ones, where only some are.
      const inRoom = memberIds.filter((_, place) =>
        place < 4 ? !isPrivate || place > 0 : chance.happens(0.55),
      );
      inRoom.forEach((memberId, place) => {
        const isAdmin = memberId === memberIds[1] ? chance.happens(0.4) : place % 17 === 5;
        database.run(
          'INSERT INTO room_members (room_id, member_id, is_admin) VALUES (?, ?, ?)',
          id,
          memberId,
          isAdmin ? 1 : 0,
        );
        follow(database, id, memberId);
      });
      return { id, type, formId, folderIds, memberIds: inRoom };
    }),
  );
}

/** Who talks to whom: the first of a group chat has started it. */
const CHATS: { name: string; places: number[] }[] = [
  { name: 'Night Ferry Crew', places: [1, 0, 5, 9, 12] },
  { name: 'Birthday Cake', places: [0, 2, 7] },
  { name: '', places: [0, 1] },
  { name: '', places: [0, 4] },
  { name: '', places: [1, 2] },
];

export function addChats(database: Database, memberIds: number[]) {
  for (const { name, places } of CHATS) {
    const members = places.map((place) => memberIds[place] as number);
    const chatId = database.run(
      'INSERT INTO rooms (name, type, pair, is_private) VALUES (?, ?, ?, 1)',
      name,
      name ? 'chat' : 'directMessage',
      name ? null : members.join('-'),
    );
    members.forEach((memberId, place) => {
      database.run(
        'INSERT INTO room_members (room_id, member_id, is_admin) VALUES (?, ?, ?)',
        chatId,
        memberId,
        name && place === 0 ? 1 : 0,
      );
    });
  }
}

import type { Database } from '../database';
import { follow } from '../domains/rooms/subscriptions';
import type { RoomOptions } from '../domains/rooms/tables';
import type { Chance } from './chance';
import type { addForms, FormName } from './forms';

interface RoomPlan {
  isPrivate?: true;
  folders: Partial<Record<string, FormName>>;
  options?: RoomOptions;
  /** How much is written here; each story once if left out. */
  posts?: number;
  /** What the room says about itself, as HTML. */
  about?: string;
}

const TALK: RoomPlan = {
  folders: { General: 'Discussion', News: 'Discussion', Questions: 'Discussion' },
  posts: 150,
};

const ROOMS: Record<string, RoomPlan> = {
  'All Hands': {
    ...TALK,
    about:
      '<p>What <b>everybody</b> should know: timetables, visitors, the canteen.</p><ul><li>Questions find their answer under Questions.</li><li>Things to sell belong in <i>Buy, Sell &amp; Lend</i>.</li></ul>',
  },
  'Ferry Crews': TALK,
  'Guest Houses': TALK,
  Boatyard: { ...TALK, isPrivate: true },
  'Kitchen & Galley': TALK,
  'North Pier': TALK,
  'South Pier': TALK,
  'Ideas & Improvements': TALK,
  'Buy, Sell & Lend': TALK,
  'Photo Wall': TALK,
  Leadership: { ...TALK, isPrivate: true },
  'New Here?': TALK,
  'Company Calendar': { folders: { Events: 'Event', 'Dates to Know': 'Calendar Notice' }, posts: 150 },
  'Sports & Outings': { folders: { Events: 'Event' }, posts: 130 },
  'Season Opening': { folders: { 'To Do': 'Task', 'Everybody Once': 'Group Task' }, posts: 110 },
  'Dry Dock 2027': { isPrivate: true, folders: { 'To Do': 'Task' }, posts: 80 },
  'Website Refresh': { folders: { 'To Do': 'Task' }, posts: 60, options: { wiki_room: 1 } },
  'Safety at Sea': { folders: { Lessons: 'Training Lesson', Certificate: 'Training Course' } },
  'Service School': { folders: { Lessons: 'Training Lesson', Certificate: 'Training Course' } },
  'House Rules': { folders: { Rules: 'Policy' }, options: { only_admin_can_create_posts: 1 } },
  'Staff Handbook': { isPrivate: true, folders: { Rules: 'Policy' } },
  'IT Help Desk': {
    folders: { Computers: 'Help Desk', Phones: 'Help Desk' },
    posts: 300,
    about: '<p>Something doesn’t work? Write a ticket here, or call 112 on any phone of the house.</p>',
  },
  'Repairs & Supplies': { folders: { Houses: 'Repair Request', Piers: 'Repair Request' }, posts: 280 },
  'Staff Housing': { folders: { Offers: 'Listing' }, posts: 40 },
  'Press & Presentations': { folders: { Presentations: 'Sales Presentation', Films: 'Video' }, posts: 20 },
};

export interface SampleRoom {
  id: number;
  name: string;
  folders: { id: number; form: FormName; formId: number; type: string }[];
  memberIds: number[];
  posts: number | undefined;
}

export function addRooms(
  database: Database,
  memberIds: number[],
  forms: ReturnType<typeof addForms>,
  chance: Chance,
): SampleRoom[] {
  return Object.entries(ROOMS).map(([name, { isPrivate, folders, options = {}, posts, about = '' }]) => {
    const id = database.run(
      'INSERT INTO rooms (name, is_private, options, about) VALUES (?, ?, ?, ?)',
      name,
      isPrivate ? 1 : 0,
      JSON.stringify(options),
      about,
    );
    const made = Object.entries(folders as Record<string, FormName>).map(([folder, form]) => {
      const { id: formId, type } = forms[form];
      const folderId = database.run(
        'INSERT INTO folders (room_id, name, form_id, form_type, email) VALUES (?, ?, ?, ?, ?)',
        id,
        folder,
        formId,
        type,
        `${id}.${folder.toLowerCase().replaceAll(' ', '-')}@in.harbourpine.example`,
      );
      return { id: folderId, form, formId, type };
    });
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
    return { id, name, folders: made, memberIds: inRoom, posts };
  });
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

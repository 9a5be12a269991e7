import type { Database } from '../database';
import type { Chance } from './chance';

/** The rooms by the form of their posts; a leading "*" marks a private one. */
const ROOMS: Record<string, string[]> = {
  discussion: [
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
  event: ['Company Calendar', 'Sports & Outings'],
  task: ['Season Opening', '*Dry Dock 2027', 'Website Refresh'],
  training: ['Safety at Sea', 'Service School'],
  policy: ['House Rules', '*Staff Handbook'],
  ticketing: ['IT Help Desk', 'Repairs & Supplies'],
  realestate: ['Staff Housing'],
  post: ['Press & Presentations'],
};

const FOLDERS = ['General', 'News', 'Questions'];

export interface SampleRoom {
  id: number;
  type: string;
  formId: number;
  folderIds: number[];
  memberIds: number[];
}

export function addRooms(database: Database, memberIds: number[], chance: Chance): SampleRoom[] {
  return Object.entries(ROOMS).flatMap(([type, names], index) =>
    names.map((name) => {
      const isPrivate = name.startsWith('*');
      const id = database.run(
        'INSERT INTO rooms (name, is_private) VALUES (?, ?)',
        name.replace('*', ''),
        isPrivate ? 1 : 0,
      );
      const formId = index + 1;
      const folderIds = FOLDERS.map((folder) =>
        database.run(
          'INSERT INTO folders (room_id, name, form_id, form_type) VALUES (?, ?, ?, ?)',
          id,
          folder,
          formId,
          type,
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
      });
      return { id, type, formId, folderIds, memberIds: inRoom };
    }),
  );
}

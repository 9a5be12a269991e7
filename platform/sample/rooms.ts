/*
 * Turns a table of room plans into rooms with folders, members and subscriptions. Each plan is
 * written from the outside in: first the icon, whose URL the room's row needs, then the room,
 * whose id the folders and memberships need. The ids are collected in the returned list, from
 * which posts are later planned without reading the rooms again. The forms must already exist, as
 * every folder points to one.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faAnchor } from '@fortawesome/free-solid-svg-icons/faAnchor';
import { faBed } from '@fortawesome/free-solid-svg-icons/faBed';
import { faBullhorn } from '@fortawesome/free-solid-svg-icons/faBullhorn';
import { faCamera } from '@fortawesome/free-solid-svg-icons/faCamera';
import { faFerry } from '@fortawesome/free-solid-svg-icons/faFerry';
import { faHand } from '@fortawesome/free-solid-svg-icons/faHand';
import { faLaptop } from '@fortawesome/free-solid-svg-icons/faLaptop';
import { faLightbulb } from '@fortawesome/free-solid-svg-icons/faLightbulb';
import { faPersonSwimming } from '@fortawesome/free-solid-svg-icons/faPersonSwimming';
import { faUtensils } from '@fortawesome/free-solid-svg-icons/faUtensils';
import type { Database } from '../database';
import { addPicture } from '../domains/members/pictures';
import { follow } from '../domains/rooms/subscriptions';
import type { RoomOptions } from '../domains/rooms/tables';
import type { Chance } from './chance';
import type { addForms, FormName } from './forms';
import { drawIcon, drawn } from './portraits';

interface RoomPlan {
  /** The room's description, as HTML. */
  about: string;
  /**
   * Rooms without an icon get null as their icon_url.
   */
  icon?: IconDefinition;
  isPrivate?: true;
  /**
   * Maps the name of a folder to the form that its posts use. The order here is the order in which
   * the folders are created.
   */
  folders: Partial<Record<string, FormName>>;
  options?: RoomOptions;
  /** How many posts the room has; without it, each story appears once. */
  posts?: number;
}

/**
 * Shared by the rooms for conversation. It is spread first in each plan, so that a plan can
 * replace a part: Photo Wall keeps the 48 posts but has only its own folder. The name Questions
 * matters, because folderFor in posts.ts looks for it.
 */
const TALK = {
  folders: { General: 'Discussion', News: 'Discussion', Questions: 'Discussion' },
  posts: 48,
} as const;

/**
 * The keys are more than labels: planPosts finds a room's stories by this name, addPosts looks for
 * its comments under it, and addSpecialPosts asks for some rooms by name. Renaming a room means
 * changing those places too. The about texts go into the database as they are, so an ampersand in
 * them has to be written as an HTML entity, while the names are plain text.
 */
const ROOMS: Record<string, RoomPlan> = {
  'All Hands': {
    ...TALK,
    about:
      '<p>What <b>everybody</b> should know: timetables, visitors, the canteen.</p><ul><li>Questions find their answer under Questions.</li><li>Things to sell belong in <i>Buy, Sell &amp; Lend</i>.</li></ul>',
    icon: faBullhorn,
  },
  'Ferry Crews': { ...TALK, about: 'Swaps, weather and whatever squeaks on board.', icon: faFerry },
  'Guest Houses': {
    ...TALK,
    about: 'Lantern House, the Gull’s Rest and Birch Cottage, under one roof.',
    icon: faBed,
  },
  Boatyard: {
    ...TALK,
    about: 'For those who work between the cradle and the crane.',
    icon: faAnchor,
    isPrivate: true,
  },
  'Kitchen & Galley': {
    ...TALK,
    about: 'Menus, deliveries and the great question of dill.',
    icon: faUtensils,
  },
  'North Pier': { ...TALK, about: 'Tickets, boarding and Bollard the cat.' },
  'South Pier': { ...TALK, about: 'Night ferry, kiosk and car park.' },
  'Ideas & Improvements': {
    ...TALK,
    about: 'Small ideas welcome. Big ones too, if they fit on a boat.',
    icon: faLightbulb,
  },
  'Buy, Sell & Lend': { ...TALK, about: 'From colleague to colleague. Please say when it is gone.' },
  'Photo Wall': {
    ...TALK,
    folders: { Photos: 'Discussion' },
    about: 'The coast as you see it on your way to work.',
    icon: faCamera,
  },
  Leadership: {
    ...TALK,
    about: 'Budgets, people and plans that are not ready to be shared.',
    isPrivate: true,
  },
  'New Here?': { ...TALK, about: 'Your first weeks. No question is too small.', icon: faHand },
  'Company Calendar': {
    about: 'What happens when. Say whether you come, so that there is enough soup.',
    folders: { Events: 'Event', 'Dates to Know': 'Calendar Notice' },
    posts: 90,
  },
  'Sports & Outings': {
    about: 'Everybody can join, nobody has to win.',
    icon: faPersonSwimming,
    folders: { Events: 'Event' },
    posts: 70,
  },
  'Season Opening': {
    about: 'All that has to be done before the first guests come.',
    folders: { 'To Do': 'Task', 'One-Time Tasks': 'Group Task' },
    posts: 75,
  },
  'Dry Dock 2027': {
    about: 'Two weeks out of the water, planned to the hour.',
    isPrivate: true,
    folders: { 'To Do': 'Task' },
    posts: 44,
  },
  'Website Refresh': {
    about: 'Everybody here can edit every task, so please do.',
    folders: { 'To Do': 'Task' },
    posts: 40,
    options: { wiki_room: 1 },
  },
  'Safety at Sea': {
    about: 'Seven lessons for everybody who works on or near the water.',
    folders: { Lessons: 'Training Lesson', Certificate: 'Training Course' },
  },
  'Service School': {
    about: 'How we look after guests.',
    folders: { Lessons: 'Training Lesson', Certificate: 'Training Course' },
  },
  'House Rules': {
    about: 'Few, short and binding.',
    folders: { Rules: 'Policy' },
    options: { only_admin_can_create_posts: 1 },
  },
  'Staff Handbook': {
    about: 'Holidays, pay and who to call.',
    isPrivate: true,
    folders: { Rules: 'Policy' },
  },
  'IT Help Desk': {
    about: 'Something doesn’t work? Write a ticket here, or call 112 on any phone of the house.',
    icon: faLaptop,
    folders: { 'North Side': 'Help Desk', 'South Side': 'Help Desk' },
    posts: 110,
  },
  'Repairs & Supplies': {
    about: 'For everything that drips, sticks or has run out.',
    folders: { 'North Side': 'Repair Request', 'South Side': 'Repair Request' },
    posts: 100,
  },
  'Staff Housing': {
    about: 'Rooms and flats for colleagues, most of them by the sea.',
    folders: { Offers: 'Listing' },
    posts: 18,
  },
  'Press & Presentations': {
    about: 'What we show to groups, partners and the press.',
    folders: { Presentations: 'Sales Presentation', Films: 'Video' },
    posts: 16,
  },
};

/**
 * What the later steps need to know of a room after it has been written.
 */
export interface SampleRoom {
  id: number;
  name: string;
  /**
   * The form is the name used in the sample's own code, while formId and type are what goes into
   * the rows of folders and posts.
   */
  folders: { id: number; name: string; form: FormName; formId: number; type: string }[];
  /**
   * Keeps the order of the full member list, so those listed for signing in come first. addPosts
   * favours the first three as authors.
   */
  memberIds: number[];
  /**
   * Undefined means one post per story, and also that these posts end earlier than those of other
   * rooms.
   */
  posts: number | undefined;
}

export function addRooms(
  database: Database,
  memberIds: number[],
  forms: ReturnType<typeof addForms>,
  chance: Chance,
): SampleRoom[] {
  return Object.entries(ROOMS).map(
    ([name, { about, icon, isPrivate, folders, options = {}, posts }], index) => {
      // The index is the room's place in ROOMS, so moving a room changes what drawIcon receives
      // for it and for the rooms in between.
      const iconUrl = icon && addPicture(database, drawn(drawIcon(icon, index)));
      const id = database.run(
        'INSERT INTO rooms (name, about, icon_url, is_private, options) VALUES (?, ?, ?, ?, ?)',
        name,
        about,
        iconUrl ?? null,
        isPrivate ? 1 : 0,
        JSON.stringify(options),
      );
      const made = Object.entries(folders as Record<string, FormName>).map(([folder, form]) => {
        // Fails for a form that addForms has not returned, so a new form has to be added there
        // before a folder can use it.
        const { id: formId, type } = forms[form];
        // The part before the @ joins the room's id and the folder's name: Dates to Know in room
        // 13 becomes 13.dates-to-know. The id keeps folders apart that have the same name in
        // different rooms, such as the many called General.
        const folderId = database.run(
          'INSERT INTO folders (room_id, name, form_id, form_type, email) VALUES (?, ?, ?, ?, ?)',
          id,
          folder,
          formId,
          type,
          `${id}.${folder.toLowerCase().replaceAll(' ', '-')}@in.harbourpine.example`,
        );
        return { id: folderId, name: folder, form, formId, type };
      });
      // The members listed for signing in are in every room, except that private rooms have only some of them.
      const inRoom = memberIds.filter((_, index) =>
        index < 4 ? !isPrivate || index > 0 : chance.happens(0.55),
      );
      // This index counts the people in the room, unlike the one in the filter above, which counts
      // all members.
      inRoom.forEach((memberId, index) => {
        // The people at the places 5, 22, 39 and so on are admins. The second member of the full
        // list would never reach such a place, being first or second in every room, and so gets a
        // draw of their own: an admin in about 40 percent of the rooms.
        const isAdmin = memberId === memberIds[1] ? chance.happens(0.4) : index % 17 === 5;
        database.run(
          'INSERT INTO room_members (room_id, member_id, is_admin) VALUES (?, ?, ?)',
          id,
          memberId,
          isAdmin ? 1 : 0,
        );
        // Everybody in a room follows it from the start, private rooms included.
        follow(database, id, memberId);
      });
      return { id, name, folders: made, memberIds: inRoom, posts };
    },
  );
}

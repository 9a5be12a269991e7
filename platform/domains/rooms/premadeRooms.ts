/*
 * Turns a fixed list of room templates into the settings that the room creator reads. Templates
 * name their forms, and premadeRooms replaces each name with the id and type of the form in the
 * database, so the templates need no ids. Options that a template leaves out come from the
 * defaults.
 */
import type { Database } from '../../database';

interface PremadeRoom {
  name: string;
  description: string;
  /** Folder names, each with the name of its form. */
  folders: Record<string, string>;
  /**
   * Only the options that differ from the defaults.
   */
  options?: Record<string, 0 | 1>;
}

/**
 * A form's name must match the one in the database exactly, including case. Folder names are
 * object keys, so a template can't use one twice.
 */
const PREMADE_ROOMS: PremadeRoom[] = [
  {
    name: 'Discussion',
    description: 'Talk about anything: questions, news, and plans, each with its comments.',
    folders: { General: 'Discussion' },
  },
  {
    name: 'Announcements',
    description: 'News from the room’s owners. Everyone can comment.',
    folders: { News: 'Discussion' },
    options: { loopEditAdminOnly: 1 },
  },
  {
    name: 'Event Scheduling',
    description: 'Invite people to events and see who is coming.',
    folders: { Events: 'Event' },
  },
  {
    name: 'Non-RSVP Events',
    description: 'Dates to know about, without RSVPs.',
    folders: { Dates: 'Calendar Notice' },
  },
  { name: 'Task', description: 'Assign work and follow its progress.', folders: { 'To Do': 'Task' } },
  {
    name: 'Group Tasks',
    description: 'Work that everyone on a list does once.',
    folders: { 'One-Time Tasks': 'Group Task' },
  },
  {
    name: 'Training',
    description: 'Lessons to work through, with a course that completes them.',
    folders: { Lessons: 'Training Lesson', Courses: 'Training Course' },
    options: { loopEditAdminOnly: 1 },
  },
  {
    name: 'Policy',
    description: 'Documents that everyone reads and accepts.',
    folders: { Policies: 'Policy' },
    options: { loopEditAdminOnly: 1, loopEditProhibitComments: 1 },
  },
  {
    name: 'Help Desk',
    description: 'Members submit tickets and see only their own.',
    folders: { Tickets: 'Help Desk' },
    options: { requestLoop: 1 },
  },
  { name: 'Video Library', description: 'Videos to watch in the app.', folders: { Videos: 'Video' } },
  {
    name: 'Document Library',
    description: 'Files sorted by title, which every member can keep up to date.',
    folders: { Documents: 'Discussion' },
    options: { loopEditSort: 1, loopEditWikiRoom: 1 },
  },
];

/**
 * These are spread before the template's own options, which therefore win: "Policy" sets two of
 * them to 1 and keeps the other six as they are here.
 */
const OPTIONS = {
  loopEditAdminOnly: 0,
  loopEditAllowHomeFeedRemoval: 0,
  loopEditAutoSubscribe: 1,
  loopEditProhibitComments: 0,
  loopEditSort: 0,
  // Despite its name, 1 lets members leave.
  loopEditUnLeavable: 1,
  loopEditWikiRoom: 0,
  requestLoop: 0,
};

/** The room templates, which the room creator reads from the app's settings. */
export function premadeRooms(database: Database) {
  // Read once for all templates. Folders aren't offered with deleted forms.
  const forms = database.all<{ id: number; name: string; type: string }>(
    "SELECT id, name, type FROM forms WHERE status != 'deleted'",
  );
  return PREMADE_ROOMS.map(({ name, description, folders, options }) => ({
    name,
    description,
    folders: Object.entries(folders).flatMap(([folder_name, formName]) => {
      // A folder whose form isn't found is dropped, because flatMap flattens the empty array to
      // nothing. The template itself stays, even without folders. If several forms share the name,
      // the first one found is used.
      const form = forms.find((known) => known.name === formName);
      return form ? { form: form.type, form_id: form.id, folder_name } : [];
    }),
    room_options: { ...OPTIONS, ...options },
  }));
}

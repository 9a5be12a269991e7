import type { Hono } from 'hono';
import { type Context, type Platform, refuse } from '../../context';
import { forMembers } from '../../rest';
import type { Form } from '../forms/tables';
import { addUploadedPicture } from '../members/pictures';
import { placeRoom } from '../menu/editing';
import { menuChanged } from '../menu/events';
import { announceUnread } from '../notifications/signals';
import { roomChanged } from './events';
import { inviteMembers } from './membership';
import { type People, readPeople } from './people';
import { isAppAdmin, manages, membershipOf, requireRoom, requireRoomToManage } from './rights';
import { type Folder, foldersOf, memberIdsOf, optionsOf, type Room, type RoomOptions } from './tables';

/** The room as the room creator sends it, which calls a room a "loop". */
interface GivenRoom extends Record<string, unknown> {
  name?: string;
  description?: string | null;
  visibility?: string;
  loop_type?: string;
  meta?: RoomOptions['meta'];
  folders?: GivenFolder[];
  admins?: People;
  members?: People;
  /** The menu category in which the member started the room creator. */
  categoryKey?: string | null;
}

interface GivenFolder {
  /** A number for an existing folder. */
  folder_id?: number | string;
  name?: string;
  form_id?: number;
}

const FLAGS = {
  auto_subscribe: 1,
  default_hide_from_home: 0,
  loop_post_sort: 0,
  only_admin_can_create_posts: 0,
  prohibit_comments: 0,
  request_loop: 0,
  wiki_room: 0,
} as const;

/** Only the app's administrators may change these. */
const FLAGS_OF_THE_APP = { dont_allow_home_feed_removal: 0, users_can_leave_voluntarily: 1 } as const;

export function roomCreatorRoutes(app: Hono, platform: Platform) {
  app.get(
    '/loops/:file{[0-9]+\\.json}',
    forMembers(platform, (request, context) => {
      const room = requireRoom(context, idIn(request.req.param('file')));
      return { loops: [creatorRecord(requireNoChat(room), context)] };
    }),
  );

  app.post(
    '/loops.json',
    forMembers(platform, async (request, context) => {
      const given = await request.req.json<GivenRoom>();
      const { id, isNew } = createRoom(context, given);
      if (isNew && given.categoryKey) {
        placeRoom(context, id, given.categoryKey);
        context.events.publish(menuChanged, {});
      }
      return { loop_id: id };
    }),
  );

  app.put(
    '/loops/:file{[0-9]+\\.json}',
    forMembers(platform, async (request, context) => {
      const room = requireOrdinaryRoom(context, idIn(request.req.param('file')));
      const { id } = saveRoom(context, room, await request.req.json<GivenRoom>());
      return { loop_id: id };
    }),
  );

  app.post(
    '/loops/:file{[0-9]+\\.json}',
    forMembers(platform, async (request, context) => {
      const { database, viewer } = context;
      const room = requireRoom(context, idIn(request.req.param('file')));
      // A member who created the room for other administrators may still upload its first pictures.
      const isFresh = !room.icon_url && !room.banner_icon_url;
      const isCreator = room.creator_id === viewer.id && membershipOf(context, room.id, viewer.id);
      if (!isCreator || !isFresh) requireOrdinaryRoom(context, room.id);
      const { loop_icon_file: icon, loop_bg_file: banner } = await request.req.parseBody();
      const iconUrl = icon ? await addUploadedPicture(database, icon) : room.icon_url;
      const bannerUrl = banner ? await addUploadedPicture(database, banner) : room.banner_icon_url;
      database.run(
        'UPDATE rooms SET icon_url = ?, banner_icon_url = ? WHERE id = ?',
        iconUrl,
        bannerUrl,
        room.id,
      );
      announce(room.id, context);
      return { loop_id: room.id };
    }),
  );

  app.delete(
    '/loops/:id/folders/:file{[0-9]+\\.json}',
    forMembers(platform, (request, context) => {
      const room = requireOrdinaryRoom(context, idIn(request.req.param('id')));
      const folders = foldersOf(room, context);
      const folder = folders.find(({ id }) => id === idIn(request.req.param('file')));
      if (!folder) return refuse('This folder no longer exists.');
      if (folders.length === 1) refuse('A room needs at least one folder.');
      moveToDeletedRoom(folder, context);
      announceUnread(context, room.id, announce(room.id, context));
      return { success: true };
    }),
  );
}

/** The id in a file name such as "5.json". */
const idIn = (file = '') => Number.parseInt(file, 10);

const requireOrdinaryRoom = (context: Context, roomId: number) =>
  requireNoChat(requireRoomToManage(context, roomId));

/** Chats have no folders and no settings. */
const requireNoChat = (room: Room) => (room.type === 'room' ? room : refuse('This is a chat.'));

/** Picture paths are relative to the picture server. */
function creatorRecord(room: Room, context: Context) {
  const { loop_type = '', meta, ...options } = optionsOf(room);
  const mine = membershipOf(context, room.id, context.viewer.id);
  return {
    loop_id: room.id,
    name: room.name,
    description: room.about,
    visibility: room.is_private ? 'private' : 'public',
    is_admin: mine?.is_admin || isAppAdmin(context.viewer) ? 1 : 0,
    is_member: mine ? 1 : 0,
    loop_type,
    loop_icon: room.icon_url?.replace(/^\//, '') ?? '',
    loop_data: { ...(room.banner_icon_url && { loop_bg: room.banner_icon_url.replace(/^\//, '') }) },
    ...FLAGS,
    ...FLAGS_OF_THE_APP,
    ...options,
    ...(meta && { meta }),
    folders: foldersOf(room, context).map(({ id, draft_id, name, form_id }) => ({
      folder_id: id,
      draft_id,
      name,
      form_id,
      loop_id: room.id,
    })),
  };
}

/** Creates the room, or updates it if an earlier save has created it and only the response was lost. */
export function createRoom(context: Context, given: GivenRoom) {
  const created = findCreatedRoom(given, context);
  // The creator may have been removed since, or have created the room for other administrators.
  if (created && !manages(context, created.id)) return { id: created.id, isNew: false };
  return saveRoom(context, created, given);
}

function findCreatedRoom({ folders = [] }: GivenRoom, { database, viewer }: Context) {
  return database.one<Room>(
    `SELECT * FROM rooms WHERE creator_id = ? AND NOT deleted AND id IN (
       SELECT room_id FROM folders WHERE draft_id IN (SELECT value FROM json_each(?)))`,
    viewer.id,
    JSON.stringify(folders.map(({ folder_id }) => String(folder_id))),
  );
}

/** Checks everything before storing anything, so that a rejected save changes nothing. */
function saveRoom(context: Context, stored: Room | undefined, given: GivenRoom) {
  const { database, viewer } = context;
  const name = given.name?.trim() || refuse('Enter a room name.');
  const folders = readFolders(given.folders ?? [], stored, context);
  const [findOwners, findMembers] = [readPeople(given.admins, context), readPeople(given.members, context)];
  const options = readOptions(given, stored ? optionsOf(stored) : {}, context);

  const id = database.transaction(() => {
    const roomId =
      stored?.id ?? database.run('INSERT INTO rooms (name, creator_id) VALUES (?, ?)', name, viewer.id);
    database.run(
      'UPDATE rooms SET name = ?, about = ?, is_private = ?, options = ? WHERE id = ?',
      name,
      given.description ?? '',
      given.visibility === 'public' ? 0 : 1,
      JSON.stringify(options),
      roomId,
    );
    // The setting also hides the switch that would bring the room back into a member's home feed.
    if (options.dont_allow_home_feed_removal)
      database.run('UPDATE room_members SET in_homefeed = 1 WHERE room_id = ?', roomId);
    for (const folder of folders) saveFolder(folder, roomId, context);
    return roomId;
  });

  const owners = findOwners();
  if (stored) announce(id, context);
  // The creator always joins the room, so that they find it in the menu.
  const newcomers = [...owners, ...findMembers(), ...(stored ? [] : [viewer.id])];
  inviteMembers(context, requireStored(id, context), newcomers);
  const admins = stored || owners.length > 0 ? owners : [viewer.id];
  for (const memberId of admins)
    database.run('UPDATE room_members SET is_admin = 1 WHERE room_id = ? AND member_id = ?', id, memberId);
  return { id, isNew: !stored };
}

const requireStored = (id: number, { database }: Context) =>
  database.one<Room>('SELECT * FROM rooms WHERE id = ?', id) ?? refuse('This room no longer exists.');

/** Existing folders keep their forms. A folder that somebody else has deleted in the meantime stays deleted. */
function readFolders(given: GivenFolder[], stored: Room | undefined, context: Context) {
  const known = stored ? foldersOf(stored, context) : [];
  const folders = given.flatMap(({ folder_id, name = '', form_id = 0 }) => {
    const before = known.find(({ id, draft_id }) => id === Number(folder_id) || draft_id === folder_id);
    if (!before && Number.isInteger(Number(folder_id))) return [];
    const form = context.database.one<Form>('SELECT * FROM forms WHERE id = ?', before?.form_id ?? form_id);
    if (!form || (!before && (form.status === 'deleted' || form.permissions === 'system')))
      return refuse(`Please choose a form for the folder “${name}”.`);
    return { id: before?.id, draftId: String(folder_id), name: name.trim() || form.name, form };
  });
  return folders.length > 0 ? folders : refuse('A room needs at least one folder.');
}

type ReadFolder = ReturnType<typeof readFolders>[number];

function saveFolder({ id, draftId, name, form }: ReadFolder, roomId: number, { database }: Context) {
  if (id) {
    database.run('UPDATE folders SET name = ? WHERE id = ?', name, id);
    return;
  }
  const folderId = database.run(
    'INSERT INTO folders (room_id, name, form_id, form_type, draft_id) VALUES (?, ?, ?, ?, ?)',
    roomId,
    name,
    form.id,
    form.type,
    draftId,
  );
  database.run(
    'INSERT INTO folder_followers SELECT ?, member_id FROM room_members WHERE room_id = ? AND subscribed',
    folderId,
    roomId,
  );
}

function readOptions(given: GivenRoom, before: RoomOptions, { viewer }: Context): RoomOptions {
  const read = (flags: object, source: object) =>
    Object.entries(flags).map(([name, usual]) => {
      const value = (source as Record<string, unknown>)[name] ?? usual;
      return [name, value && value !== 'default' ? 1 : 0];
    });
  return {
    ...before,
    ...Object.fromEntries([
      ...read(FLAGS, given),
      ...read(FLAGS_OF_THE_APP, isAppAdmin(viewer) ? given : before),
    ]),
    loop_type: given.loop_type ?? before.loop_type,
    meta: given.meta ?? before.meta,
  };
}

/**
 * Moves a deleted folder into a deleted room of its own, where nobody can read its posts. Authors keep their drafts
 * and can choose another folder for them.
 */
function moveToDeletedRoom({ id, name }: Folder, { database }: Context) {
  database.transaction(() => {
    database.run('UPDATE posts SET folder_id = NULL WHERE folder_id = ? AND draft', id);
    const deletedRoomId = database.run('INSERT INTO rooms (name, deleted) VALUES (?, 1)', name);
    database.run('UPDATE posts SET room_id = ? WHERE folder_id = ?', deletedRoomId, id);
    database.run('DELETE FROM folder_followers WHERE folder_id = ?', id);
    database.run('UPDATE folders SET room_id = ? WHERE id = ?', deletedRoomId, id);
  });
}

/** Notifies all clients whose menu shows the room. Returns its members' ids. */
function announce(roomId: number, context: Context) {
  const memberIds = memberIdsOf(roomId, context);
  context.events.publish(roomChanged, { roomId, memberIds });
  return memberIds;
}

import type { Database } from '../../database';

export interface Room {
  id: number;
  name: string;
  icon_url: string | null;
  banner_icon_url: string | null;
  type: 'chat' | 'directMessage' | 'room';
  /** For a direct message, the ids of both members, smaller id first. */
  pair: string | null;
  is_private: 0 | 1;
  about: string;
  options: string;
  creator_id: number | null;
  deleted: 0 | 1;
}

/** A room's `options`, under the names that the room editor uses. */
export interface RoomOptions {
  /** New members follow the room unless this is 0. */
  auto_subscribe?: 0 | 1;
  default_hide_from_home?: 0 | 1;
  dont_allow_home_feed_removal?: 0 | 1;
  /** Sorts posts by title. */
  loop_post_sort?: 0 | 1;
  only_admin_can_create_posts?: 0 | 1;
  prohibit_comments?: 0 | 1;
  /** Members see only their own posts. */
  request_loop?: 0 | 1;
  /** Members may leave unless this is 0. */
  users_can_leave_voluntarily?: 0 | 1;
  wiki_room?: 0 | 1;
  /** The template that the room was created from. */
  loop_type?: string;
  meta?: RoomMeta;
}

interface RoomMeta {
  auto_archive?: { days?: number | string; status?: string; folders?: unknown[] };
  /** The dashboard shown first on the room's page. */
  roomTab?: string;
  [key: string]: unknown;
}

export interface RoomMember {
  room_id: number;
  member_id: number;
  is_admin: 0 | 1;
  subscribed: 0 | 1;
  in_homefeed: 0 | 1;
}

export interface Folder {
  id: number;
  room_id: number;
  name: string;
  form_id: number;
  form_type: string;
  email: string | null;
  inbound_email: string | null;
  draft_id: string | null;
}

export function foldersOf({ id }: Pick<Room, 'id'>, { database }: { database: Database }) {
  return database.all<Folder>('SELECT * FROM folders WHERE room_id = ? ORDER BY id', id);
}

export function memberIdsOf(roomId: number, { database }: { database: Database }) {
  return database
    .all<RoomMember>('SELECT member_id FROM room_members WHERE room_id = ?', roomId)
    .map(({ member_id }) => member_id);
}

/** Leaves out disabled accounts, as all member lists do. */
export function countMembers(roomId: number, { database }: { database: Database }, condition = '') {
  const sql = `SELECT count(*) AS total FROM room_members JOIN members ON members.id = member_id
    WHERE room_id = ? AND NOT disabled ${condition}`;
  return database.one<{ total: number }>(sql, roomId)?.total ?? 0;
}

export function optionsOf({ options }: Pick<Room, 'options'>): RoomOptions {
  return JSON.parse(options);
}

/** The path of the room's page in the app. */
export const roomPath = ({ id, type }: Pick<Room, 'id' | 'type'>) =>
  type === 'room' ? `/rooms/${id}` : `/rooms/${id}/chat`;

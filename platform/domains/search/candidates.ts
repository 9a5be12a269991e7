/*
 * Collects everything a picker could suggest for a search type, before any text is compared. Each
 * type maps to a function that reads rows from the database and turns them into an entity for the
 * client plus the names to match; combined types join the lists of two such functions. The scope's
 * room narrows members and whatever is taken from posts, while groups, rooms and data sets ignore
 * it. Matching and limiting the number of results are left to the caller.
 */
import type { SearchType } from '../../../__generated__/globalTypes';
import type { Context } from '../../context';
import { toList } from '../forms/storedValues';
import type { Member } from '../members/tables';
import { READABLE, readableBy } from '../posts/rights';
import { isAppAdmin, VISIBLE_ROOMS } from '../rooms/rights';
import { optionsOf, type Room, type RoomMember } from '../rooms/tables';
import { entity, userEntity } from './records';

export interface Scope {
  context: Context;
  /** Null searches all rooms. */
  roomId: number | null;
  /**
   * Comes from the client unchecked, so each function reads just the keys it knows and treats a
   * missing one as not set.
   */
  filters: Record<string, unknown>;
}

export interface Candidate {
  entity: ReturnType<typeof entity>;
  /** The texts that the search compares. */
  names: string[];
}

const PUBLISHED = 'NOT draft AND NOT deleted AND NOT archived';

/** Every item of a type that the member may see. A tenant of this size can be searched without an index. */
export const candidatesOf: Record<SearchType, (scope: Scope) => Candidate[]> = {
  user: members,
  profile: members,
  group: groups,
  room: rooms,
  // Overrides whatever the client sent for isOwner, while its other filters are kept.
  roomOwnerOf: (scope) => rooms({ ...scope, filters: { ...scope.filters, isOwner: true } }),
  hashtag: hashtags,
  post: posts,
  altPostId: altPostIds,
  dataSet,
  // The lists are joined before matching, so members and groups are ranked together.
  userAndGroup: (scope) => [...members(scope), ...groups(scope)],
  userAndHashtag: (scope) => [...members(scope), ...hashtags(scope)],
  userAndRoom: (scope) => [...members(scope), ...rooms(scope)],
};

/**
 * The room id is bound twice: once for the null test that switches the condition off, once for the
 * comparison.
 */
function members({ context, roomId }: Scope): Candidate[] {
  return context.database
    .all<Member>(
      `SELECT * FROM members WHERE NOT disabled
         AND (? IS NULL OR id IN (SELECT member_id FROM room_members WHERE room_id = ?))`,
      roomId,
      roomId,
    )
    .map((member) => ({
      entity: userEntity(member),
      names: [member.display_name, member.alias, member.username],
    }));
}

function groups({ context, filters }: Scope): Candidate[] {
  return context.database
    .all<{ id: number; name: string; everybody: string | null }>(
      "SELECT id, name, everybody FROM groups WHERE status = 'visible'",
    )
    .filter(({ everybody }) => !filters.profile_groups || !everybody)
    .map(({ id, name }) => ({ entity: entity('group', id, name, { id, name }), names: [name] }));
}

/**
 * The first viewer id belongs to the join and the second to VISIBLE_ROOMS. The left join keeps
 * visible rooms that the viewer hasn't joined; their is_admin and member_id are null.
 */
function rooms({ context: { database, viewer }, filters }: Scope): Candidate[] {
  return database
    .all<Room & Partial<RoomMember>>(
      `SELECT rooms.*, is_admin, member_id FROM rooms LEFT JOIN room_members ON room_id = id AND member_id = ?
       WHERE type = 'room' AND id IN ${VISIBLE_ROOMS}`,
      viewer.id,
      viewer.id,
    )
    .filter((room) => {
      const isOwner = isAppAdmin(viewer) || room.is_admin === 1;
      if (filters.isOwner) return isOwner;
      if (!filters.roomsICanPostIn) return true;
      // Even an app admin must be a member here, although the admin counts as an owner and so
      // passes the restriction on who can create posts.
      return room.member_id === viewer.id && (isOwner || !optionsOf(room).only_admin_can_create_posts);
    })
    .map(({ id, name, icon_url, is_private }) => ({
      entity: entity('room', id, name, {
        id,
        name,
        iconUrl: icon_url,
        visibility: is_private ? 'private' : 'public',
      }),
      names: [name],
    }));
}

/**
 * `what` holds the selected columns and the FROM clause. The values of readableBy must stay before
 * the room ids, in the order of the placeholders. DISTINCT reduces a tag used in ten posts to one
 * row.
 */
function readablePosts<Row>({ context, roomId }: Scope, what: string) {
  return context.database.all<Row>(
    `SELECT DISTINCT ${what} WHERE ${PUBLISHED} AND ${READABLE} AND (? IS NULL OR room_id = ?)`,
    ...readableBy(context),
    roomId,
    roomId,
  );
}

function hashtags(scope: Scope): Candidate[] {
  return readablePosts<{ tag: string }>(scope, 'value AS tag FROM posts, json_each(tags)').map(({ tag }) => ({
    entity: entity('hashtag', tag, tag),
    names: [tag],
  }));
}

function posts(scope: Scope): Candidate[] {
  return readablePosts<{ id: number; title: string }>(scope, 'id, title FROM posts').map(({ id, title }) => ({
    entity: entity('link', `post-${id}`, title, { id }),
    names: [title],
  }));
}

function altPostIds(scope: Scope): Candidate[] {
  const posts = readablePosts<{ altPostIds: string | null }>(
    scope,
    "json_extract(fields, '$.alt_post_id.value') AS altPostIds FROM posts",
  );
  // One field can list several ids, so the texts are joined with commas and split in one go: "A1"
  // and "B2,B3" become "A1,B2,B3".
  return toList(posts.map(({ altPostIds }) => altPostIds ?? '').join()).map((altPostId) => ({
    entity: entity('altPostId', altPostId, altPostId, { altPostId }),
    names: [altPostId],
  }));
}

/**
 * Without a data set id, set 0 is read. Entries can be found by their name as well as by their
 * value.
 */
function dataSet({ context, filters }: Scope): Candidate[] {
  return context.database
    .all<{ name: string; value: string }>(
      'SELECT name, value FROM data_sets WHERE set_id = ?',
      Number(filters.data_set_id_i ?? 0),
    )
    .map(({ name, value }) => ({
      entity: entity('data', value, name, { name, value }),
      names: [name, value],
    }));
}

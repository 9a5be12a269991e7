/*
 * Serves the paged lists of posts, such as the home feed, a room, bookmarks or drafts. The list
 * type, the access rule and each filter become a Condition, and getPostList joins them with AND
 * into one WHERE clause. One more condition, built from the cursor, picks the page and sets the
 * order. The unread count reuses the joined clause without the cursor, so it covers the whole list
 * and not just the page.
 */
import type { GetListInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { pageSizeOf } from '../../paging';
import { wordsIn } from '../../words';
import { requireRoom } from '../rooms/rights';
import { optionsOf } from '../rooms/tables';
import { archiveInactivePosts } from './archiveInactivePosts';
import { highlights } from './highlights';
import { UNREAD, unreadBy } from './reading';
import { postRecord } from './records';
import { READABLE, readableBy } from './rights';
import type { Post } from './tables';

/** A piece of SQL with the values of its parameters. */
interface Condition {
  sql: string;
  /**
   * In the order of the question marks in `sql`, since the parameters are bound by position.
   */
  values: (number | string)[];
}

interface Filters {
  searchValue?: string;
  folderValue?: string;
  showUnread?: boolean;
  extraParams?: string;
}

/** SQL for the posts in a member's home feed. Its parameter is the member's id. */
export const IN_HOMEFEED =
  'room_id IN (SELECT room_id FROM room_members WHERE member_id = ? AND in_homefeed)';

const PUBLISHED = 'NOT deleted AND NOT draft AND NOT archived';

const marked = (kind: string, memberId: number): Condition => ({
  sql: `${PUBLISHED} AND id IN (SELECT post_id FROM post_marks WHERE member_id = ? AND kind = ?)`,
  values: [memberId, kind],
});

/**
 * The member is the one whom the list asks about, not necessarily the viewer. Without an id it
 * looks for member 0.
 */
const answered = (type: string, response: string, memberId: number | null | undefined): Condition => ({
  sql: `${PUBLISHED} AND type = ? AND id IN (SELECT post_id FROM responses WHERE member_id = ? AND value = ?)`,
  values: [type, memberId ?? 0, response],
});

/** The posts of each type of list. */
const LISTS: Record<string, (id: number | null | undefined, context: Context) => Condition> = {
  home: (_, { viewer }) => ({ sql: `${PUBLISHED} AND ${IN_HOMEFEED}`, values: [viewer.id] }),
  rooms: (id, context) => ({ sql: `${PUBLISHED} AND room_id = ?`, values: [roomId(id, context)] }),
  typeOverride: (id, context) => ({ sql: `${PUBLISHED} AND room_id = ?`, values: [roomId(id, context)] }),
  archived: (id, context) => ({
    sql: 'NOT deleted AND NOT draft AND archived AND room_id = ?',
    values: [roomId(id, context)],
  }),
  folders: (id) => ({ sql: `${PUBLISHED} AND folder_id = ?`, values: [id ?? 0] }),
  bookmarks: (_, { viewer }) => marked('bookmark', viewer.id),
  featuredPosts: () => ({ sql: `${PUBLISHED} AND featured`, values: [] }),
  privatePosts: () => ({ sql: `${PUBLISHED} AND room_id IS NULL`, values: [] }),
  // The one list that shows unpublished posts. It goes by the viewer and ignores the id.
  drafts: (_, { viewer }) => ({ sql: 'NOT deleted AND draft AND posts.member_id = ?', values: [viewer.id] }),
  attendedEvents: (id) => answered('event', 'Attending', id),
  completedCourses: (id) => answered('training', '1', id),
};

/**
 * Passes the id through requireRoom before it reaches the SQL; a missing id becomes 0.
 */
function roomId(id: number | null | undefined, context: Context) {
  return requireRoom(context, id ?? 0).id;
}

/**
 * One page of a list, in most lists by latest activity. The cursor holds the activity time (as `page`) and id of the
 * last row, so that new posts neither repeat nor skip rows on the next page.
 */
export function getPostList({ input }: { input: GetListInput }, context: Context) {
  const { database } = context;
  archiveInactivePosts(database);
  const pageSize = pageSizeOf(input);
  const list = LISTS[input.type ?? ''] ?? refuse('This list doesn’t exist.');
  const kept = [
    list(input.id, context),
    { sql: READABLE, values: [...readableBy(context)] },
    ...filter((input.filters ?? {}) as Filters, context),
  ];
  // The parentheses keep an OR inside one part from loosening the others. The values below must
  // follow the same order of parts.
  const condition = kept.map(({ sql }) => `(${sql})`).join(' AND ');
  const values = kept.flatMap((part) => part.values);
  // The defaults open the first page: activity times lie below the maximum, and a lastId of 0
  // switches off the comparison by title.
  const { page, lastId } = input.cursor ?? { page: Number.MAX_SAFE_INTEGER, lastId: 0 };
  const rest = isByTitle(input, context) ? afterTitle(lastId) : beforeActivity(page, lastId);
  const posts = database.all<Post>(
    `SELECT * FROM posts WHERE ${condition} AND ${rest.sql} LIMIT ?`,
    ...values,
    ...rest.values,
    pageSize + 1,
  );
  // The query asks for one row more than the page holds. With a page size of 20, a 21st row sets
  // `hasMore` and is dropped here, so the cursor names the last row shown and the next page starts
  // with the dropped one.
  const shown = posts.slice(0, pageSize);
  const last = shown.at(-1);
  return {
    // This and the unread count are functions, so their queries don't run until they are called.
    homefeedHighlights: () => (input.type === 'home' ? highlights(context) : {}),
    unreadCount: () => {
      return database.one<{ total: number }>(
        `SELECT count(*) AS total FROM posts WHERE ${condition} AND ${UNREAD}`,
        ...values,
        ...unreadBy(context.viewer.id),
      )?.total;
    },
    postList: shown.map((post) => postRecord(post, context)),
    cursor: { page: last?.active ?? 0, lastId: last?.id ?? 0, hasMore: posts.length > pageSize },
  };
}

/**
 * The id breaks ties between equal times: after a row with activity 500 and id 12, a row with
 * activity 500 and id 11 still follows. The ORDER BY is part of the piece, so it has to come last
 * in the WHERE clause.
 */
const beforeActivity = (page: number, lastId: number): Condition => ({
  sql: '(active < ? OR (active = ? AND id < ?)) ORDER BY active DESC, id DESC',
  values: [page, page, lastId],
});

/**
 * Needs only the id of the last row and looks up its current title, so the cursor's `page` plays
 * no part here.
 */
const afterTitle = (lastId: number): Condition => ({
  sql: `(? = 0 OR (lower(title), id) > (SELECT lower(title), id FROM posts WHERE id = ?))
    ORDER BY lower(title), id`,
  values: [lastId, lastId],
});

/** Some rooms sort their posts by title. */
function isByTitle({ type, id }: GetListInput, context: Context) {
  return type === 'rooms' && optionsOf(requireRoom(context, id ?? 0)).loop_post_sort === 1;
}

/**
 * Each search word adds its own condition, so a post has to contain all of them. instr also finds
 * a word inside a longer one.
 */
function filter({ searchValue, folderValue, showUnread, extraParams }: Filters, context: Context) {
  const conditions: Condition[] = wordsIn(searchValue ?? '').map((word) => ({
    sql: 'instr(words, ?)',
    values: [word],
  }));
  if (folderValue && folderValue !== 'all') {
    // Text that doesn't begin with a number becomes folder 0 instead of NaN.
    conditions.push({ sql: 'folder_id = ?', values: [Number.parseInt(folderValue, 10) || 0] });
  }
  if (showUnread) conditions.push({ sql: UNREAD, values: [...unreadBy(context.viewer.id)] });
  const type = new URLSearchParams(extraParams).get('type');
  // URLs name a type of post in the plural too, such as "events".
  if (type) conditions.push({ sql: 'type IN (?, ?)', values: [type, type.replace(/s$/, '')] });
  return conditions;
}

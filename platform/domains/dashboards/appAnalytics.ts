/*
 * Reports usage across the whole app to its administrators. A request first passes the compile
 * delay in `isCompiled`; until then only a running status is returned, and the client has to ask
 * again. After that, each figure is queried afresh for a window of UTC days ending today. The
 * totals and daily series share the SQL in `MEASURES`, while the lists of posts and rooms are
 * limited to what the viewer can see.
 */
import type { AnalyticsInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import type { Database } from '../../database';
import { postRecord } from '../posts/records';
import type { Post } from '../posts/tables';
import { roomRecord } from '../rooms/records';
import { isAppAdmin, VISIBLE_ROOMS } from '../rooms/rights';
import type { Room } from '../rooms/tables';

const DAY = 24 * 3600;
/**
 * Lengths of the window in days, with today as one of them.
 */
const DAYS = { week: 7, month: 30 };

/** Seconds until the first report of each kind is ready. */
const COMPILING = 3;

const MAX_ACTIVE = 10;

const PUBLISHED = 'NOT posts.draft AND NOT posts.pending AND NOT posts.deleted';

/**
 * Each measure must yield `member_id` and `created`, since the counting queries wrap it and read
 * just those columns. Comments are judged by their own flags, whatever the state of their post.
 */
const WROTE = `SELECT member_id, created FROM posts WHERE ${PUBLISHED}
  UNION ALL SELECT member_id, created FROM comments WHERE NOT draft AND NOT deleted`;

/** For each measure, who did something and when. */
const MEASURES = {
  activeUsers: `SELECT member_id, created FROM post_views UNION ALL SELECT member_id, created FROM responses
    UNION ALL ${WROTE}`,
  loggedInUsers: 'SELECT member_id, created FROM sign_ins',
  contentCreators: WROTE,
};

/** The activity of all members in the last days, including today. */
export function getAppAnalytics({ input: { type } }: { input: AnalyticsInput }, context: Context) {
  if (!isAppAdmin(context.viewer)) refuse('Only app administrators can see usage analytics.');
  if (!isCompiled(type, context)) return { status: 'running' };
  // Rounds down to midnight UTC, the same boundary that `byDay` groups by.
  const today = Math.floor(now() / DAY) * DAY;
  // One day less than the length, because today counts: a week starts six days before today.
  const start = today - (DAYS[type] - 1) * DAY;
  const { database } = context;
  return {
    status: 'available',
    activeUsersCount: countMembers(MEASURES.activeUsers, start, database),
    loggedInUsersCount: countMembers(MEASURES.loggedInUsers, start, database),
    contentCreatorsCount: countMembers(MEASURES.contentCreators, start, database),
    activePosts: activePosts(start, context),
    activeRooms: activeRooms(start, context),
    dailyActivity: {
      activeUsers: byDay(MEASURES.activeUsers, start, today, database),
      loggedInUsers: byDay(MEASURES.loggedInUsers, start, today, database),
      contentCreators: byDay(MEASURES.contentCreators, start, today, database),
    },
  };
}

/**
 * Start times per database and report type, held in memory only, so a restart begins the delay
 * again. The weak keys let an entry go once its database object is no longer used.
 */
const begun = new WeakMap<Database, Map<string, number>>();

/** The first report of a tenant takes a while to compile; later requests get current figures at once. */
function isCompiled(type: AnalyticsInput['type'], { database }: Context) {
  const reports = begun.get(database) ?? new Map<string, number>();
  begun.set(database, reports);
  // The first request stores the current time, and later ones keep it. A report begun at second
  // 100 is refused at 102 and ready from 103 on; week and month wait separately.
  const since = reports.get(type) ?? now();
  reports.set(type, since);
  return now() - since >= COMPILING;
}

/**
 * Counts a member once for the whole window. Someone active on three days adds 1 here but 1 to
 * each of three days in `byDay`, so the daily values can sum to more.
 */
function countMembers(measure: string, start: number, database: Database) {
  const sql = `SELECT count(DISTINCT member_id) AS total FROM (${measure}) WHERE created >= ?`;
  return database.one<{ total: number }>(sql, start)?.total;
}

function byDay(measure: string, start: number, today: number, database: Database) {
  // Integer division cuts the time of day off: 90000 / 86400 * 86400 gives 86400, the start of
  // that day.
  const counts = database.all<{ day: number; total: number }>(
    `SELECT created / ${DAY} * ${DAY} AS day, count(DISTINCT member_id) AS total
     FROM (${measure}) WHERE created >= ? GROUP BY day`,
    start,
  );
  // Lists every day of the window, since the query has no row for a day without activity. For a
  // week, the six days between start and today plus one give 7.
  const days = Array.from({ length: (today - start) / DAY + 1 }, (_, index) => start + index * DAY);
  return {
    values: days.map((day) => counts.find((count) => count.day === day)?.total ?? 0),
    categories: days.map((day) =>
      new Date(day * 1000).toLocaleDateString('en-US', { month: 'short', day: 'numeric', timeZone: 'UTC' }),
    ),
  };
}

/**
 * The start is bound twice, for the comments and then for the views, before the viewer's id for
 * the visible rooms. Posts without a view in the window don't appear, however many comments they
 * got.
 */
function activePosts(start: number, context: Context) {
  return context.database
    .all<Post & { views: number; comment_count: number }>(
      `SELECT posts.*, count(*) AS views, (SELECT count(*) FROM comments
         WHERE post_id = posts.id AND NOT draft AND NOT deleted AND created >= ?) AS comment_count
       FROM post_views JOIN posts ON posts.id = post_id
       WHERE post_views.created >= ? AND ${PUBLISHED} AND room_id IN ${VISIBLE_ROOMS}
       GROUP BY posts.id ORDER BY views DESC, posts.id DESC LIMIT ${MAX_ACTIVE}`,
      start,
      start,
      context.viewer.id,
    )
    .map((post) => ({
      post: postRecord(post, context),
      views: post.views,
      commentCount: post.comment_count,
    }));
}

/**
 * Ranks rooms by views of their published posts. `post_count` covers only posts written in the
 * window, so a room can have views and a count of 0.
 */
function activeRooms(start: number, context: Context) {
  return context.database
    .all<Room & { views: number; unique_views: number; post_count: number }>(
      `SELECT rooms.*, count(*) AS views, count(DISTINCT post_views.member_id) AS unique_views,
         (SELECT count(*) FROM posts WHERE room_id = rooms.id AND created >= ? AND ${PUBLISHED}) AS post_count
       FROM post_views JOIN posts ON posts.id = post_id JOIN rooms ON rooms.id = room_id
       WHERE post_views.created >= ? AND ${PUBLISHED} AND rooms.id IN ${VISIBLE_ROOMS}
       GROUP BY rooms.id ORDER BY views DESC, rooms.id LIMIT ${MAX_ACTIVE}`,
      start,
      start,
      context.viewer.id,
    )
    .map((room) => ({
      room: roomRecord(room, context),
      views: room.views,
      uniqueViews: room.unique_views,
      postCount: room.post_count,
    }));
}

/*
 * Builds the monthly report of one room for those who manage it. The input month becomes a
 * half-open span of UTC seconds, which the queries bind in the same order through `inMonth`. Most
 * view figures share the SQL fragment `VIEWS`, so they agree on which posts count. The member list
 * is fetched once, sorted by views, and then reused for the three bands and for the engagement
 * groups.
 */
import { partition } from 'es-toolkit';
import type { AnalyticsDashboardInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { channelsOf } from '../members/notificationSettings';
import type { Member } from '../members/tables';
import { requireRoomToManage } from '../rooms/rights';
import { personRecord } from './memberFilter';

const MAX_VIEWED = 20;

/**
 * `start` is included and `end` is not, so a view at midnight on the first belongs to one month
 * only. Both are in seconds.
 */
interface Month {
  roomId: number;
  start: number;
  end: number;
}

interface Total {
  total: number;
}

/**
 * `views` is 0 for members who opened nothing in the month.
 */
interface Visitor extends Member {
  views: number;
}

/** A room's activity in one month. */
export function getAnalyticsDashboard({ input }: { input: AnalyticsDashboardInput }, context: Context) {
  requireRoomToManage(context, input.roomId);
  const [, year, month] = /^(\d{4})-(\d{2})$/.exec(input.date) ?? refuse('Which month?');
  // `Date.UTC` counts months from 0 and rolls over the year. "2024-02" gives 1706745600 to
  // 1709251200, and "2024-12" ends at the start of January 2025.
  const time = (monthsLater: number) => Date.UTC(Number(year), Number(month) - 1 + monthsLater) / 1000;
  const span = { roomId: input.roomId, start: time(0), end: time(1) };
  const visitors = visitorsIn(span, context);
  return {
    ...contents(span, context),
    pageViews: { overall: viewsByDay(span, context, VISITS), unique: viewsByDay(span, context, VISITORS) },
    viewsByBrowser: {
      overall: viewsByBrowser(span, context, VISITS),
      unique: viewsByBrowser(span, context, VISITORS),
    },
    userPageViews: bands(visitors.filter(({ views }) => views > 0)),
    userEngagementMethod: byEngagement(visitors, context),
    mostViewedPosts: mostViewedPosts(span, context),
    mostViewedAttachments: mostViewedAttachments(span, context),
    mapData: homesOf(span, context),
  };
}

const PUBLISHED = 'NOT posts.draft AND NOT posts.pending AND NOT posts.deleted';
/**
 * Holds three placeholders: room, start and end. A query that embeds it must bind `inMonth` at
 * that position among its parameters.
 */
const VIEWS = `post_views JOIN posts ON posts.id = post_id
  WHERE room_id = ? AND post_views.created >= ? AND post_views.created < ? AND ${PUBLISHED}`;

const VISITS = '*';
/**
 * Counts a member once per group, however often they came back.
 */
const VISITORS = 'DISTINCT post_views.member_id';

const inMonth = ({ roomId, start, end }: Month) => [roomId, start, end] as const;

function contents(month: Month, { database }: Context) {
  const total = (source: string) =>
    database.one<Total>(`SELECT count(*) AS total FROM ${source}`, ...inMonth(month))?.total;
  // The table's own creation date decides the month, while its post must be published whenever it
  // was written. The placeholders keep the order of `inMonth`.
  const written = (table: string) =>
    `room_id = ? AND ${table}.created >= ? AND ${table}.created < ? AND ${PUBLISHED} AND NOT ${table}.draft`;
  // An attachment belongs to a post directly or through a comment. `coalesce` falls back to the
  // comment's post, so files in comments are counted too.
  return {
    postsCount: total(`posts WHERE ${written('posts')}`),
    commentsCount: total(
      `comments JOIN posts ON posts.id = post_id WHERE ${written('comments')} AND NOT comments.deleted`,
    ),
    attachmentsCount: total(
      `attachments JOIN posts ON posts.id = coalesce(post_id, (SELECT post_id FROM comments WHERE id = comment_id))
       WHERE ${written('attachments')}`,
    ),
  };
}

/** One value for each day of the month; 0 for days without visits. */
function viewsByDay(month: Month, { database }: Context, counted: typeof VISITS | typeof VISITORS) {
  const days = database.all<Total & { day: number }>(
    `SELECT CAST(strftime('%d', post_views.created, 'unixepoch') AS INTEGER) AS day,
       count(${counted}) AS total FROM ${VIEWS} GROUP BY day`,
    ...inMonth(month),
  );
  // A month without any views gives empty lists rather than a row of zeros.
  if (days.length === 0) return { categories: [], values: [] };
  // The span divided by the seconds in a day, so February 2024 gives 29 categories, "1" to "29".
  const length = Math.round((month.end - month.start) / (24 * 3600));
  const categories = Array.from({ length }, (_, index) => String(index + 1));
  return {
    categories,
    values: categories.map((category) => days.find(({ day }) => day === Number(category))?.total ?? 0),
  };
}

/**
 * With `VISITORS`, a member who used two browsers counts once under each, so the sum can exceed
 * the number of people.
 */
function viewsByBrowser(month: Month, { database }: Context, counted: typeof VISITS | typeof VISITORS) {
  return database
    .all<Total & { browser: string }>(
      `SELECT browser, count(${counted}) AS total
       FROM ${VIEWS} GROUP BY browser ORDER BY total DESC`,
      ...inMonth(month),
    )
    .map(({ browser, total }) => ({ name: browser, y: total }));
}

/** Every member of the room, with the number of times they opened one of its posts. */
function visitorsIn(month: Month, { database }: Context) {
  // The left join keeps members without views. The subquery's placeholders come first in the text,
  // so the month is bound before the second room id. `bands` relies on the descending order of
  // views.
  return database.all<Visitor>(
    `SELECT members.*, coalesce(views, 0) AS views
     FROM room_members JOIN members ON members.id = room_members.member_id
       LEFT JOIN (SELECT post_views.member_id AS viewer_id, count(*) AS views FROM ${VIEWS} GROUP BY viewer_id)
         ON viewer_id = members.id
     WHERE room_members.room_id = ? AND NOT disabled
     ORDER BY views DESC, display_name COLLATE NOCASE`,
    ...inMonth(month),
    month.roomId,
  );
}

const visitorRecord = (visitor: Visitor) => ({ ...personRecord(visitor), views: visitor.views });

/** Splits the visitors into three groups of equal size. Each is labelled with its range of views, such as "12–40". */
function bands(visitors: readonly Visitor[]) {
  // Rounding up puts the shortfall in the last groups: 7 visitors split into 3, 3 and 1, and 4
  // into 2, 2 and 0.
  const size = Math.ceil(visitors.length / 3);
  const band = (bandIndex: number) => {
    const users = visitors.slice(bandIndex * size, (bandIndex + 1) * size);
    // The input is sorted by views, so the first user has the most and the last the fewest. An
    // empty band falls back to 0 for both.
    const [most = 0, least = 0] = [users[0]?.views, users.at(-1)?.views];
    // Equal ends give a plain number, such as 5, instead of a string like "5–5".
    return { users: users.map(visitorRecord), range: most === least ? most : `${least}–${most}` };
  };
  return { top: band(0), middle: band(1), low: band(2) };
}

/** Members who didn't open the app may still have read its emails. */
function byEngagement(visitors: readonly Visitor[], { database }: Context) {
  const absent = visitors.filter(({ views }) => views === 0);
  // Only members without views are looked up, and the email group rests on their notification
  // setting, not on a record of opened mail.
  const [mailed, others] = partition(absent, ({ id }) => channelsOf(database, id).email);
  return {
    appEmail: visitors.filter(({ views }) => views > 0).map(visitorRecord),
    email: mailed.map(visitorRecord),
    notEngaged: others.map(visitorRecord),
  };
}

function mostViewedPosts(month: Month, { database }: Context) {
  // Posts with equal views are listed newest first, by id.
  return database
    .all<{ id: number; title: string; views: number }>(
      `SELECT posts.id, title, count(*) AS views FROM ${VIEWS} GROUP BY posts.id ORDER BY views DESC, posts.id DESC
       LIMIT ${MAX_VIEWED}`,
      ...inMonth(month),
    )
    .map(({ id, title, views }) => ({ id, name: title, views, href: `/rooms/${month.roomId}/posts/${id}` }));
}

/** Each view of a post counts as a view of its attachments. */
function mostViewedAttachments(month: Month, { database }: Context) {
  // The subquery has one row per view, so the join repeats an attachment for each view of its
  // post. Attachments without a `post_id` match nothing here.
  return database
    .all<{ id: number; name: string; views: number; post_id: number }>(
      `SELECT attachments.id, name, attachments.post_id, count(*) AS views
       FROM attachments JOIN (SELECT post_id AS viewed_id FROM ${VIEWS}) ON viewed_id = attachments.post_id
       WHERE NOT attachments.draft GROUP BY attachments.id ORDER BY views DESC, attachments.id LIMIT ${MAX_VIEWED}`,
      ...inMonth(month),
    )
    .map(({ id, name, views, post_id }) => ({
      id,
      name,
      views,
      href: `/rooms/${month.roomId}/posts/${post_id}`,
    }));
}

/** The visitors' home towns, where their profile names one that is in the list of places. */
function homesOf(month: Month, { database }: Context) {
  // The inner query yields a row per view, so `deviations` counts views rather than people: a
  // member with five views adds 5 to their town. Members without a home, or with one that has no
  // latitude in the list, drop out of the joins.
  return database.all<{ latitude: number; longitude: number; deviations: number }>(
    `SELECT latitude, longitude, count(*) AS deviations
     FROM (SELECT post_views.member_id AS viewer_id FROM ${VIEWS}) JOIN members ON members.id = viewer_id,
       json_each(members.fields, '$.home_base.value') AS home
       JOIN data_sets ON data_sets.value = json_extract(home.value, '$.value')
     WHERE latitude IS NOT NULL GROUP BY latitude, longitude ORDER BY deviations DESC`,
    ...inMonth(month),
  );
}

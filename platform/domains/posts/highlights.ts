import type { Context } from '../../context';
import { groupsOf } from '../members/records';
import { READABLE, readableBy } from './rights';

interface Highlight {
  /** The singular and the plural. */
  label: [string, string];
  /** The page that lists the counted posts; without it, the link opens the search. */
  href?: string;
  /** SQL for the counted posts; `me` is the member's id and `my_groups` a list of ids. */
  posts: string;
}

const UNANSWERED = `NOT EXISTS (
  SELECT 1 FROM responses WHERE post_id = posts.id AND member_id = me AND value IN ('1', 'Completed'))`;
const MINE = `EXISTS (SELECT 1 FROM json_each(fields, '$.assigned_to.value') AS assignee
  WHERE assignee.value ->> 'user_id' = me OR assignee.value ->> 'group_id' IN (SELECT value FROM json_each(my_groups)))`;

const HIGHLIGHTS: Record<string, Highlight> = {
  trainingRequired: {
    label: ['lesson to complete', 'lessons to complete'],
    href: '/mytraining',
    posts: `type = 'training' AND ${UNANSWERED}
      AND room_id IN (SELECT room_id FROM room_members WHERE member_id = me)`,
  },
  policies: {
    label: ['policy to accept', 'policies to accept'],
    posts: `type = 'policy' AND ${UNANSWERED}`,
  },
  tickets: {
    label: ['open ticket for you', 'open tickets for you'],
    posts: `type IN ('help_desk', 'ticketing') AND json_extract(fields, '$.ticket_status.value') != 'Closed'
      AND ${MINE}`,
  },
  tasks: {
    label: ['task for you', 'tasks for you'],
    href: '/tasks',
    // A member who has responded to a group task has completed it.
    posts: `type = 'task' AND coalesce(json_extract(fields, '$.done.value') != 'completed', ${UNANSWERED})
      AND ${MINE}`,
  },
  events: {
    label: ['event to attend', 'events to attend'],
    posts: `type = 'event' AND json_extract(fields, '$.event_datetime.value.start_datetime') > unixepoch()
      AND EXISTS (SELECT 1 FROM responses WHERE post_id = posts.id AND member_id = me AND value = 'Attending')`,
  },
};

/** The counts above the home feed, of posts that need the member's attention. */
export function highlights(context: Context) {
  const counted = Object.entries(HIGHLIGHTS).map(([kind, { label, href }]) => {
    const { sql, values } = highlighted(kind, context);
    const value = context.database.one<{ total: number }>(
      `SELECT count(*) AS total FROM posts WHERE ${sql} AND ${READABLE}`,
      ...values,
      ...readableBy(context),
    )?.total;
    const highlight = {
      label: label[value === 1 ? 0 : 1],
      value,
      href: href ?? `/search?adv_highlight=${kind}`,
    };
    return [kind, highlight] as const;
  });
  return Object.fromEntries(counted.filter(([, { value }]) => value));
}

/** SQL for the posts that a highlight counts. */
export function highlighted(kind: string, { database, viewer }: Context) {
  const posts = Object.hasOwn(HIGHLIGHTS, kind) ? HIGHLIGHTS[kind]?.posts : 'false';
  const groupIds = groupsOf(database, viewer).map(({ id }) => id);
  return {
    sql: `posts.id IN (SELECT posts.id FROM posts, (SELECT ? AS me, ? AS my_groups)
      WHERE NOT deleted AND NOT draft AND NOT archived AND ${posts})`,
    values: [viewer.id, JSON.stringify(groupIds)],
  };
}

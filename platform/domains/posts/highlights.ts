import type { Context } from '../../context';
import type { Form } from '../forms/tables';
import { groupsOf } from '../members/records';
import { READABLE, readableBy } from './rights';

interface Highlight {
  /** For one of them, and for more. */
  label: [string, string];
  /** The page, or the kind of form whose posts the search shows. */
  href: string | { form: string };
  /** SQL for the posts that it counts; `me` is the member and `my_groups` a list of ids. */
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
    href: { form: 'policy' },
    posts: `type = 'policy' AND ${UNANSWERED}`,
  },
  tickets: {
    label: ['open ticket for you', 'open tickets for you'],
    href: { form: 'help_desk' },
    posts: `type IN ('help_desk', 'ticketing') AND json_extract(fields, '$.ticket_status.value') != 'Closed'
      AND ${MINE}`,
  },
  tasks: {
    label: ['task for you', 'tasks for you'],
    href: '/tasks',
    // A group task is done for those who have answered it.
    posts: `type = 'task' AND coalesce(json_extract(fields, '$.done.value') != 'completed', ${UNANSWERED})
      AND ${MINE}`,
  },
  events: {
    label: ['event that you attend', 'events that you attend'],
    href: '/calendar',
    posts: `type = 'event' AND json_extract(fields, '$.event_datetime.value.start_datetime') > unixepoch()
      AND EXISTS (SELECT 1 FROM responses WHERE post_id = posts.id AND member_id = me AND value = 'Attending')`,
  },
};

/** What waits for the member, above their home feed. */
export function highlights(context: Context) {
  const { database, asker } = context;
  const groupIds = groupsOf(database, asker).map(({ id }) => id);
  const counted = Object.entries(HIGHLIGHTS).map(([kind, { label, href, posts }]) => {
    const value = database.one<{ total: number }>(
      `SELECT count(*) AS total FROM posts, (SELECT ? AS me, ? AS my_groups)
       WHERE NOT deleted AND NOT draft AND NOT archived AND ${posts} AND ${READABLE}`,
      asker.id,
      JSON.stringify(groupIds),
      ...readableBy(context),
    )?.total;
    return [kind, { label: label[value === 1 ? 0 : 1], value, href: addressOf(href, context) }] as const;
  });
  return Object.fromEntries(counted.filter(([, { value }]) => value));
}

function addressOf(href: Highlight['href'], { database }: Context) {
  if (typeof href === 'string') return href;
  const form = database.one<Form>('SELECT * FROM forms WHERE type = ?', href.form);
  return `/search?form_id_i=${form?.id}`;
}

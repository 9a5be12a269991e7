import { type Context, now } from '../../context';
import type { Form } from '../forms/tables';
import { READABLE, readableBy } from './rights';

interface Highlight {
  /** For one of them, and for more. */
  label: [string, string];
  /** The page, or the kind of form whose posts the search shows. */
  href: string | { form: string };
  /** SQL for the posts that it counts; `me` is the member. */
  posts: string;
}

const UNANSWERED = `NOT EXISTS (
  SELECT 1 FROM responses WHERE post_id = posts.id AND member_id = me AND value IN ('1', 'Completed'))`;
const MINE = "fields LIKE '%\"user_id\":' || me || ',%'";

const HIGHLIGHTS: Record<string, Highlight> = {
  trainingRequired: {
    label: ['lesson to complete', 'lessons to complete'],
    href: '/mytraining',
    posts: `type = 'training' AND ${UNANSWERED}`,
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
  const counted = Object.entries(HIGHLIGHTS).map(([kind, { label, href, posts }]) => {
    const value = database.one<{ total: number }>(
      `SELECT count(*) AS total FROM posts, (SELECT ? AS me)
       WHERE NOT deleted AND NOT draft AND NOT archived AND created > ? AND ${posts} AND ${READABLE}`,
      asker.id,
      now() - 365 * 24 * 3600,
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

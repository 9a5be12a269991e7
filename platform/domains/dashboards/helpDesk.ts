import { uniqBy } from 'es-toolkit';
import type { HelpDeskDashboardInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { requireRoomToManage } from '../rooms/rights';
import { foldersOf } from '../rooms/tables';
import { startOf } from '../search/fieldFilters';
import { daysAgo } from '../search/searchValue';

const FORMS = ['help_desk', 'ticketing'];

interface Ticket {
  status: string;
  urgency: string | null;
  folder: string;
  assignees: string;
  created: number;
  /** When somebody else first wrote to it. */
  answered: number | null;
  /** When something last happened to it: for a closed ticket, its end. */
  last: number;
}

interface CountRow {
  id: string;
  name: string;
  count: number;
  href: string;
}

export function getHelpDeskDashboard(
  { input: { roomId, daysBack } }: { input: HelpDeskDashboardInput },
  context: Context,
) {
  const room = requireRoomToManage(context, roomId);
  const tickets = context.database.all<Ticket>(
    `SELECT coalesce(nullif(json_extract(fields, '$.ticket_status.value'), ''), 'Open') AS status,
       json_extract(fields, '$.urgency.value') AS urgency, folders.name AS folder,
       coalesce(json_extract(fields, '$.assigned_to.value'), '[]') AS assignees, posts.created,
       (SELECT min(created) FROM comments
        WHERE post_id = posts.id AND member_id != posts.member_id AND NOT draft AND NOT deleted) AS answered,
       max(active, edited) AS last
     FROM posts JOIN folders ON folders.id = folder_id
     WHERE posts.room_id = ? AND type IN ('help_desk', 'ticketing') AND posts.created >= ?
       AND NOT draft AND NOT pending AND NOT deleted AND NOT archived`,
    roomId,
    // As the search behind each count takes the same days.
    startOf(daysAgo(daysBack) ?? '') ?? 0,
  );
  const isClosed = ({ status }: Ticket) => status === 'Closed';
  const closed = tickets.filter(isClosed);
  const open = tickets.filter((ticket) => !isClosed(ticket));
  const formId = foldersOf(room, context).find(({ form_type }) => FORMS.includes(form_type))?.form_id;
  /** Finds the tickets behind a count; the client adds the days. */
  const search = (filter: Record<string, string>) =>
    `/search?${new URLSearchParams({ form_id_i: String(formId), adv_loops: String(roomId), ...filter })}`;
  const byAssignee = (some: Ticket[], filter: Record<string, string> = {}) =>
    count(some.flatMap(assigneesOf), ({ user_id, alias }) => ({
      id: String(user_id),
      name: alias,
      href: search({ assigned_to: String(user_id), ...filter }),
    }));

  return {
    summary: [
      { id: 'openTickets', count: open.length },
      { id: 'closedTickets', count: closed.length },
      {
        id: 'averageFirstResponse',
        count: average(tickets.flatMap(({ answered, created }) => (answered ? answered - created : []))),
      },
      { id: 'averageCloseTime', count: average(closed.map(({ last, created }) => last - created)) },
    ],
    status: count(tickets, ({ status }) => choice(status, search({ ticket_status: status }))),
    urgency: count(
      tickets.filter(({ urgency }) => urgency),
      ({ urgency }) => choice(urgency ?? '', search({ urgency: urgency ?? '' })),
    ),
    category: count(tickets, ({ folder }) => choice(folder, search({ folder }))),
    assignees: {
      assigned: byAssignee(tickets),
      open: byAssignee(open, { ticket_status: [...new Set(open.map(({ status }) => status))].join('||') }),
      closed: byAssignee(closed, { ticket_status: 'Closed' }),
    },
  };
}

const choice = (name: string, href: string) => ({ id: name, name, href });

function assigneesOf({ assignees }: Ticket) {
  const entries = JSON.parse(assignees) as { user_id?: number; alias?: string }[];
  const members = entries.flatMap(({ user_id, alias = '' }) => (user_id ? { user_id, alias } : []));
  return uniqBy(members, ({ user_id }) => user_id);
}

function average(values: readonly number[]) {
  return values.length > 0 ? Math.round(values.reduce((sum, value) => sum + value, 0) / values.length) : 0;
}

/** One row for each group, the largest first. Names travel percent-encoded. */
function count<Item>(items: readonly Item[], describe: (item: Item) => Omit<CountRow, 'count'>) {
  const rows = new Map<string, CountRow>();
  for (const item of items) {
    const { id, name, href } = describe(item);
    const row = rows.get(id) ?? { id, name: encodeURIComponent(name), count: 0, href };
    rows.set(id, { ...row, count: row.count + 1 });
  }
  return [...rows.values()].sort((one, other) => other.count - one.count);
}

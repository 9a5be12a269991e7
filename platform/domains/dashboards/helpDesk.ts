/*
 * Summarises the tickets of one room over the last days. A single query loads them, and everything
 * else is computed in memory: averages for the summary, and groups by status, urgency, folder and
 * assignee. The groups come from `countIn`, which gives each row a count and a link to the
 * matching search.
 */
import { groupBy, uniq, uniqBy } from 'es-toolkit';
import type { HelpDeskDashboardInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { requireRoomToManage } from '../rooms/rights';
import { startOf } from '../search/fieldFilters';
import { daysAgo } from '../search/searchValue';

interface Ticket {
  form_id: number;
  status: string;
  /**
   * Null or empty when no urgency is set; such tickets are left out of the urgency groups.
   */
  urgency: string | null;
  folder: string;
  /**
   * JSON text of a list, "[]" when nobody is assigned.
   */
  assignees: string;
  created: number;
  /** When somebody other than the author first commented. */
  answered: number | null;
  closed: number | null;
}

/** The search page's parameters that list the tickets of a group. */
type Filter = Record<string, string>;

export function getHelpDeskDashboard(
  { input: { roomId, daysBack } }: { input: HelpDeskDashboardInput },
  context: Context,
) {
  requireRoomToManage(context, roomId);
  // `nullif` and `coalesce` turn both a missing and an empty status into "Open", so each ticket
  // falls into a status group. If no start day can be worked out, 0 lets in tickets of any age.
  const tickets = context.database.all<Ticket>(
    `SELECT posts.form_id, coalesce(nullif(json_extract(fields, '$.ticket_status.value'), ''), 'Open') AS status,
       json_extract(fields, '$.urgency.value') AS urgency, folders.name AS folder,
       coalesce(json_extract(fields, '$.assigned_to.value'), '[]') AS assignees, posts.created,
       (SELECT min(created) FROM comments
        WHERE post_id = posts.id AND member_id != posts.member_id AND NOT draft AND NOT deleted) AS answered,
       closed
     FROM posts JOIN folders ON folders.id = folder_id
     WHERE posts.room_id = ? AND type IN ('help_desk', 'ticketing') AND posts.created >= ?
       AND NOT draft AND NOT pending AND NOT deleted AND NOT archived`,
    roomId,
    // The same days as the search that each count links to.
    startOf(daysAgo(daysBack) ?? '') ?? 0,
  );
  // Any status other than "Closed" counts as open, including ones a form defines itself.
  const isClosed = ({ status }: Ticket) => status === 'Closed';
  const closed = tickets.filter(isClosed);
  const open = tickets.filter((ticket) => !isClosed(ticket));
  const count = countIn(roomId);
  const byAssignee = (some: Ticket[]) => {
    // Limits the search to ticket statuses, since tasks have assignees too.
    const ticket_status = uniq(some.map(({ status }) => status)).join('||');
    // A ticket with two assignees becomes two items and counts for both, so these rows can add up
    // to more than the tickets.
    return count(some.flatMap(assigneesOf), ({ user_id, alias }) => ({
      id: String(user_id),
      name: alias,
      filter: { assigned_to: String(user_id), ticket_status },
    }));
  };

  // The averages are in seconds. Returning an empty list inside `flatMap` drops tickets without a
  // reply or closing time, so they don't pull the average down.
  return {
    summary: [
      { id: 'openTickets', count: open.length },
      { id: 'closedTickets', count: closed.length },
      {
        id: 'averageFirstResponse',
        count: average(tickets.flatMap(({ answered, created }) => (answered ? answered - created : []))),
      },
      {
        id: 'averageCloseTime',
        count: average(closed.flatMap((ticket) => (ticket.closed ? ticket.closed - ticket.created : []))),
      },
    ],
    status: count(tickets, ({ status }) => choice(status, { ticket_status: status })),
    urgency: count(
      tickets.filter(({ urgency }) => urgency),
      ({ urgency }) => choice(urgency ?? '', { urgency: urgency ?? '' }),
    ),
    category: count(tickets, ({ folder }) => choice(folder, { folder })),
    assignees: {
      assigned: byAssignee(tickets),
      open: byAssignee(open),
      closed: byAssignee(closed),
    },
  };
}

const choice = (name: string, filter: Filter) => ({ id: name, name, filter });

/**
 * Entries without a user id are skipped, and a person named twice on a ticket counts once. The
 * form id is carried along because `countIn` needs it for the link.
 */
function assigneesOf({ assignees, form_id }: Ticket) {
  const entries = JSON.parse(assignees) as { user_id?: number; alias?: string }[];
  const members = entries.flatMap(({ user_id, alias = '' }) => (user_id ? { user_id, alias, form_id } : []));
  return uniqBy(members, ({ user_id }) => user_id);
}

/**
 * An empty list gives 0, where the division would give NaN. The values 60, 90 and 100 give 83.
 */
function average(values: readonly number[]) {
  return values.length > 0 ? Math.round(values.reduce((sum, value) => sum + value, 0) / values.length) : 0;
}

/**
 * Groups the tickets, largest group first. Each row links to the search for its tickets; the client adds the days to
 * it.
 */
function countIn(roomId: number) {
  return <Item extends Pick<Ticket, 'form_id'>>(
    items: readonly Item[],
    describe: (item: Item) => { id: string; name: string; filter: Filter },
  ) => {
    // The filter and name are worked out per item, but the row takes them from its group's first
    // item. They must therefore be the same for all items with one id.
    const described = items.map((item) => ({ ...describe(item), formId: String(item.form_id) }));
    const groups = Object.values(groupBy(described, ({ id }) => id));
    const rows = groups.flatMap((group) => {
      const [first] = group;
      if (!first) return [];
      const formIds = uniq(group.map(({ formId }) => formId));
      // The form is added only if the whole group shares it: tickets from forms 4 and 4 link with
      // `form_id_i=4`, while forms 4 and 7 leave it out, as it would hide some of them. Spreading
      // false adds nothing.
      const query = new URLSearchParams({
        ...(formIds.length === 1 && { form_id_i: first.formId }),
        adv_loops: String(roomId),
        ...first.filter,
      });
      // The client expects these names percent-encoded.
      const name = encodeURIComponent(first.name);
      return { id: first.id, name, count: group.length, href: `/search?${query}` };
    });
    // The sort is stable, so groups of equal size keep their order from `Object.values`: numeric
    // ids ascending, other names by first appearance.
    return rows.sort((one, other) => other.count - one.count);
  };
}

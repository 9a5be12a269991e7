/*
 * Gives sample posts random field values that suit their type. `addFieldValues` goes through the
 * posts by id, lets the matching function in `VALUES` make up the values, and merges them into the
 * JSON that the post already has. All posts share one seeded generator, so an additional draw for
 * one post changes the values of those after it. Times are in seconds.
 */
import type { Database } from '../database';
import type { Member } from '../domains/members/tables';
import { type Chance, chanceFrom } from './chance';

const HOUR = 3600;
const DAY = 24 * HOUR;
const PLACES = [
  'Ferry terminal, hall B',
  'Lantern House',
  'The galley',
  'https://meet.harbourpine.example/crew',
];

interface Post {
  id: number;
  type: string;
  room_id: number;
  created: number;
  fields: string;
}

type Values = Record<string, unknown>;

/**
 * Starts from midnight UTC, 2 to 40 days after the day of creation. All-day events start and end
 * at midnight, and with 0 extra days both times are equal. Others start on the hour from 8 to 18
 * and last one to three hours.
 */
function eventTime(chance: Chance, created: number) {
  const allDayChecked = chance.happens(0.2);
  const midnight = Math.floor(created / DAY) * DAY + chance.number(2, 40) * DAY;
  const start = allDayChecked ? midnight : midnight + chance.number(8, 18) * HOUR;
  return {
    start_datetime: start,
    end_datetime: allDayChecked ? start + chance.number(0, 2) * DAY : start + chance.number(1, 3) * HOUR,
    allDayChecked,
    creator_timezone: 'Europe/London',
    reminders: [60],
    lockout: chance.happens(0.2),
  };
}

/**
 * `members` must not be empty: `pick` would return undefined, and reading its `id` would throw.
 */
const assignees = (members: Member[], chance: Chance) =>
  Array.from({ length: chance.number(1, 3) }, () => chance.pick(members)).map(({ id, alias }) => ({
    user_id: id,
    alias,
  }));

/** What the fields of each kind of post hold, besides the body. */
const VALUES: Record<string, (chance: Chance, post: Post, members: Member[]) => Values> = {
  event: (chance, { created }) => ({
    event_datetime: eventTime(chance, created),
    event_location: chance.pick(PLACES),
    viewer_input: chance.happens(0.3) ? { max_responses: chance.number(10, 40) } : {},
  }),
  task: (chance, { created }, members) => ({
    due_date: created + chance.number(3, 30) * DAY,
    assigned_to: assignees(members, chance),
    done: chance.pick(['not%20started', 'in%20progress', 'completed']),
    priority: chance.pick(['high', 'medium', 'low']),
  }),
  training: (chance) => ({ duration: `${chance.number(1, 6) * 10} minutes`, viewer_input: {} }),
  policy: (chance, { created }) => ({
    effective_date: created + chance.number(0, 30) * DAY,
    viewer_input: {},
  }),
  help_desk: ticket,
  ticketing: ticket,
  // The figures are stored as text. The price is a multiple of 50, from 300 to 1500.
  pocket_listing: (chance) => ({
    price: String(chance.number(6, 30) * 50),
    bedrooms: String(chance.number(1, 4)),
    baths: chance.pick(['1', '1.5', '2']),
    address: `${chance.number(1, 80)} Harbour Street`,
  }),
  property_sales: (chance) => ({
    tagline: 'Rooms with a view of the tide',
    price: String(chance.number(20, 90) * 1000),
  }),
};

/**
 * A function declaration, so that `VALUES` can refer to it further up. "Closed" is listed twice to
 * make it twice as likely as any other status.
 */
function ticket(chance: Chance, _post: Post, members: Member[]): Values {
  return {
    ticket_status: chance.pick([
      'Open',
      'Assigned',
      'In Progress',
      'Waiting for Response',
      'Closed',
      'Closed',
    ]),
    urgency: chance.pick(['Unable to work', 'Able to work but hampered', 'Not time sensitive']),
    assigned_to: chance.happens(0.6) ? assignees(members, chance) : [],
  };
}

/** Fills in the fields of events, tasks, tickets and the like. */
export function addFieldValues(database: Database) {
  // The fixed seed and the order by id below belong together: the same posts in another order
  // would get other values.
  const chance = chanceFrom(11);
  const posts = database.all<Post>(
    "SELECT * FROM posts WHERE type NOT IN ('discussion', 'post') ORDER BY id",
  );
  for (const post of posts) {
    const members = database.all<Member>(
      'SELECT members.* FROM room_members JOIN members ON members.id = member_id WHERE room_id = ?',
      post.room_id,
    );
    // A type without an entry adds nothing, and its post is written back with the fields it had.
    const values = VALUES[post.type]?.(chance, post, members) ?? {};
    // Each value is stored under its name together with that name, such as `"duration": { "name":
    // "duration", "value": "30 minutes" }`.
    const entries = Object.entries(values).map(([name, value]) => [name, { name, value }]);
    // New values replace stored ones of the same name. Other fields, such as a body, are kept.
    const fields = { ...JSON.parse(post.fields), ...Object.fromEntries(entries) };
    database.run('UPDATE posts SET fields = ? WHERE id = ?', JSON.stringify(fields), post.id);
  }
}

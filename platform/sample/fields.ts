/*
 * Makes up the field values of a sample post from its story and the name of its form. `fieldsFor`
 * takes the story's text as the body and adds what the form's entry in `FIELDS` returns. The
 * helpers derive due dates, event times and progress from the story's creation time and its age at
 * `today`, all in seconds. Every random choice advances the `Chance` that is passed in, so adding
 * or reordering draws changes the values that follow.
 */
import { uniq } from 'es-toolkit';
import type { Chance } from './chance';
import type { FormName } from './forms';
import type { Colleague, Text } from './words';

const DAY = 24 * 3600;

export interface Telling {
  text: Text;
  author: Colleague;
  /**
   * The order matters: `assignees` prefers the first three.
   */
  colleagues: readonly Colleague[];
  created: number;
  today: number;
  /** The story's position in its room, from 1. */
  lesson: number;
  room: string;
}

type Values = Record<string, unknown>;

const STREETS = ['Rope Walk', 'Harbour Street', 'Chapel Lane', 'North Quay', 'Gull Hill'];
const SITES = ['North Pier', 'South Pier', 'Boatyard', 'Lantern House', 'The Gull’s Rest', 'Birch Cottage'];

/** The values of the fields in a post's form, as the platform stores them. */
export function fieldsFor(form: FormName, telling: Telling, chance: Chance): Values {
  const { body } = telling.text;
  // The form's own values come last, so they can replace the body. A form without an entry, such
  // as "Discussion", gets only the body.
  return { body, ...FIELDS[form]?.(telling, chance) };
}

const FIELDS: Partial<Record<FormName, (telling: Telling, chance: Chance) => Values>> = {
  Event: (telling, chance) => ({
    event_datetime: dates(telling, chance),
    event_location: chance.pick(SITES),
    viewer_input: chance.happens(0.3) ? { max_responses: chance.number(6, 40) } : {},
  }),
  'Calendar Notice': (telling, chance) => ({
    event_datetime: dates(telling, chance),
    event_location: chance.pick(SITES),
  }),
  // "medium" is listed twice, which gives it half of the tasks.
  Task: (telling, chance) => ({
    due_date: dayAfter(telling, chance.number(2, 30)),
    assigned_to: assignees(telling, chance),
    done: progress(telling, chance, ['not started', 'in progress', 'completed']),
    priority: chance.pick(['high', 'medium', 'medium', 'low']),
  }),
  'Group Task': (telling, chance) => ({
    due_date: dayAfter(telling, chance.number(5, 40)),
    assigned_to: chance.shuffle(telling.colleagues).slice(0, chance.number(3, 6)).map(toMention),
    viewer_input: {},
    priority: chance.pick(['high', 'medium', 'low']),
  }),
  'Training Lesson': (telling, chance) => ({
    duration: `${chance.number(1, 6) * 5} minutes`,
    contact: contact(telling),
    viewer_input: {},
    days_to_complete: String(chance.pick([7, 14, 30])),
    alt_post_id: lessonId(telling.room, telling.lesson),
  }),
  // Nothing is drawn here: a policy takes effect 14 days after the day it was created.
  Policy: (telling) => ({
    effective_date: dayAfter(telling, 14),
    contact: contact(telling),
    viewer_input: {},
  }),
  'Help Desk': ticket,
  'Repair Request': (telling, chance) => ({
    ...ticket(telling, chance),
    place: [chance.pick(SITES)].map((name) => ({ name, value: name })),
    guests_affected: chance.happens(0.4),
  }),
  'Sales Presentation': (_, chance) => ({
    tagline: 'Where the road ends and the boat begins',
    price: String(chance.number(8, 60) * 100),
  }),
  // The text goes into `description` instead. The undefined `body` overrides the one from
  // `fieldsFor`, and JSON leaves undefined properties out.
  Listing: ({ text }, chance) => ({
    body: undefined,
    description: text.body,
    address: `${chance.number(1, 80)} ${chance.pick(STREETS)}`,
    price: String(chance.number(35, 140) * 10),
    square_footage: String(chance.number(30, 140) * 10),
    bedrooms: chance.pick(['Studio ', '1', '2', '3']),
    baths: chance.pick(['1', '1', '1.5', '2']),
    basement: chance.pick(['none', 'unfinished']),
    garage: chance.pick(['none', '1']),
    school_district: 'Harbour School',
  }),
};

/** The id with which other posts name the lesson as a prerequisite. */
export function lessonId(room: string, lesson: number) {
  // Lesson 3 in a room "North Pier" becomes "NORTH-3". Only the first word of the room counts, so
  // rooms with training lessons need different first words to keep the ids unique.
  return `${room.split(' ')[0]?.toUpperCase()}-${lesson}`;
}

/** At 10:30 UTC, it is the same date from Honolulu to Auckland. */
function dayAfter({ created }: Telling, days: number) {
  // The time of creation is cut off before the days are added. 10:30 UTC is 00:30 in Honolulu and,
  // at the latest, 23:30 in Auckland.
  return (Math.floor(created / DAY) + days) * DAY + 10.5 * 3600;
}

/** The sample organization is in a time zone without daylight saving time. */
function dates({ created, today }: Telling, chance: Chance) {
  const allDayChecked = chance.happens(0.2);
  // Some of the newest events take place next month.
  const lead = chance.number(3, 45) * (created > today - 30 * DAY ? 2 : 1);
  // Midnight UTC, which is also midnight in the time zone stored below. A story from the last 30
  // days leads by 6 to 90 days, an older one by 3 to 45.
  const day = Math.floor(created / DAY + lead) * DAY;
  // Timed events start between 9:00 and 19:00 and last at most four hours, so they end on the same
  // day, by 23:00.
  const start = allDayChecked ? day : day + chance.number(9, 19) * 3600;
  return {
    allDayChecked,
    start_datetime: start,
    end_datetime: allDayChecked ? start + chance.number(0, 2) * DAY : start + chance.number(1, 4) * 3600,
    creator_timezone: 'Atlantic/Reykjavik',
    lockout: chance.happens(0.2),
    reminders: [chance.pick([15, 60, 1440])],
  };
}

/**
 * The status that means completion has to stay last in the list, because `progress` treats the
 * last step as done.
 */
function ticket(telling: Telling, chance: Chance) {
  return {
    ticket_status: progress(telling, chance, [
      'Open',
      'Assigned',
      'In Progress',
      'Waiting for Response',
      'Closed',
    ]),
    urgency: chance.pick(['Unable to work', 'Able to work but hampered', 'Not time sensitive']),
    assigned_to: assignees(telling, chance),
  };
}

/** Most posts older than a month are completed. */
function progress({ created, today }: Telling, chance: Chance, steps: readonly string[]) {
  // Both branches draw exactly once, so the age of a post doesn't shift the draws that follow.
  const isDone = created < today - 30 * DAY ? chance.happens(0.97) : chance.happens(0.4);
  // An unfinished post gets one of the earlier steps, never the last. `steps` therefore needs at
  // least two entries, or there would be nothing to pick.
  return isDone ? steps.at(-1) : chance.pick(steps.slice(0, -1));
}

/** The members listed for signing in are the first colleagues, and get more tasks than others. */
function assignees({ colleagues }: Telling, chance: Chance) {
  // In half of the cases, only the first three colleagues are candidates. In the other half they
  // can be picked as well.
  const busy = chance.happens(0.5) ? colleagues.slice(0, 3) : colleagues;
  const picked = Array.from({ length: chance.number(1, 2) }, () => chance.pick(busy));
  // The same colleague may be drawn twice. `uniq` compares the objects themselves, which works
  // because both draws return the same one, and leaves a single mention.
  return uniq(picked).map(toMention);
}

function toMention({ id, alias }: Colleague) {
  return { user_id: id, alias };
}

/**
 * The author of the story answers questions about it.
 */
function contact({ author }: Telling) {
  return { type: 'users', id: author.id, name: author.name, button_label: 'Ask me' };
}

import type { Database } from '../../database';
import { wordsIn } from '../../words';
import { choiceText } from '../forms/choiceText';
import { fieldsOf } from '../forms/records';
import type { EventTime } from './calendar';
import { dayIn } from './dayIn';

type Fields = Record<string, { value?: unknown } | undefined>;
type Filter = readonly [name: string, wanted: string];

const DAY = 24 * 3600;

/** How a field is filtered, by the search rule in its form. All other fields offer choices. */
const RULES: Record<string, (value: unknown, wanted: string) => boolean> = {
  string: hasWords,
  boolean: (value) => Boolean(value) && value !== '0',
  range: isInRange,
};

/** Returns a predicate for the stored values of posts or profiles that match the filters on their form's fields. */
export function fieldFilter(database: Database, formId: number, filters: readonly Filter[]) {
  const rules = new Map(fieldsOf(database, formId).map((field) => [field.name, field.search_rules]));
  return (storedFields: string) => {
    if (filters.length === 0) return true;
    const fields = JSON.parse(storedFields) as Fields;
    return filters.every(([name, wanted]) =>
      (RULES[rules.get(name) ?? ''] ?? hasChoice)(fields[name]?.value, wanted),
    );
  };
}

export function hasWords(value: unknown, wanted: string) {
  const words = wordsIn(String(value ?? '').replace(/<[^>]*>/g, ' '));
  return wordsIn(wanted).every((word) => words.some((known) => known.startsWith(word)));
}

function hasChoice(value: unknown, wanted: string) {
  const chosen = choicesIn(value).map(choiceText);
  return wanted.split('||').some((choice) => chosen.includes(choiceText(choice)));
}

/** Members are matched by id, entries of data sets by value. */
function choicesIn(value: unknown): string[] {
  if (Array.isArray(value)) return value.flatMap(choicesIn);
  if (typeof value !== 'object' || value === null) return String(value ?? '').split('||');
  const { user_id, value: entry } = value as { user_id?: number; value?: string };
  return [String(user_id ?? entry ?? '')];
}

/** Either end of the range may be open: [2027-03-01 TO *]. */
function isInRange(value: unknown, wanted: string) {
  const [, from = '*', to = '*'] = /^\[(.*) TO (.*)\]$/.exec(wanted) ?? [];
  const number = numberIn(value);
  const first = from === '*' ? Number.NEGATIVE_INFINITY : (startOf(from) ?? Number(from));
  const last = to === '*' ? Number.POSITIVE_INFINITY : (endOf(to) ?? Number(to));
  return number >= first && number <= last;
}

function numberIn(value: unknown): number {
  if (typeof value === 'object' && value !== null) {
    // The form filters by days, and an event takes place on its creator's day.
    const { start_datetime, creator_timezone } = value as Partial<EventTime>;
    return numberIn(start_datetime && startOf(dayIn(creator_timezone, start_datetime)));
  }
  return value === undefined || value === null || value === '' ? Number.NaN : Number(value);
}

/** The time at which a day begins, or undefined for an invalid date. */
export function startOf(day: string) {
  return /^\d{4}-\d\d-\d\d$/.test(day) ? Date.parse(day) / 1000 : undefined;
}

export function endOf(day: string) {
  const start = startOf(day);
  return start === undefined ? undefined : start + DAY - 1;
}

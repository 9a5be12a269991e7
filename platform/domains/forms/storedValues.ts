import { type Context, refuse } from '../../context';
import type { FormField } from './tables';

/** Whether the field's values are files. */
export function holdsFiles({ type }: Pick<FormField, 'type'>) {
  return ['atoms', 'files', 'images', 'video_private'].includes(type);
}

/** Converts a field's value from the format that editors send to the format that readers get. */
export function storedValue(context: Pick<Context, 'database'>, { type }: FormField, value: unknown) {
  switch (type) {
    case 'mention':
      return toList(value).flatMap((entry) => mentioned(context, entry) ?? []);
    case 'dataset_select':
      return toList(value).flatMap((entry) =>
        context.database.all<{ name: string; value: string }>(
          'SELECT name, value FROM data_sets WHERE value = ? LIMIT 1',
          entry,
        ),
      );
    case 'prereq_ids':
      return toList(value);
    case 'event_datetime':
      return eventTime(value);
    default:
      return value;
  }
}

/** The largest date that JavaScript can represent, in seconds. */
const LAST_SECOND = 8.64e12;

/** Rejects an invalid start, which would break every calendar that lists the event. */
function eventTime(value: unknown) {
  const { start_datetime, end_datetime } = (value ?? {}) as Record<string, unknown>;
  const isTime = (time: unknown) => Number.isInteger(time) && Math.abs(Number(time)) < LAST_SECOND;
  return [start_datetime ?? 0, end_datetime ?? 0].every(isTime)
    ? value
    : refuse('Enter valid times for the event.');
}

/** Editors send a list of members as a comma-separated text. */
export function toList(value: unknown): string[] {
  const entries = Array.isArray(value) ? value.map(String) : String(value ?? '').split(',');
  return [...new Set(entries.map((entry) => entry.trim()).filter(Boolean))];
}

/**
 * Finds the members that an entry names: "users-5" is a member, "groups-2" a group, and pasted text matches the only
 * member with that name or email address.
 */
export function mentioned({ database }: Pick<Context, 'database'>, entry: string) {
  const [kind, key] = entry.split('-');
  const id = Number(key);
  if (kind === 'groups') {
    const group = database.one<{ name: string }>('SELECT name FROM groups WHERE id = ?', id);
    return group && { group_id: id, group_name: group.name };
  }
  const [member, namesake] = database.all<{ user_id: number; alias: string }>(
    kind === 'users'
      ? 'SELECT id AS user_id, alias FROM members WHERE id = ?'
      : 'SELECT id AS user_id, alias FROM members WHERE NOT disabled AND ? COLLATE NOCASE IN (email, alias, display_name) LIMIT 2',
    kind === 'users' ? id : entry,
  );
  return namesake ? undefined : member;
}

/** The pasted entries that match no member. Ids of deleted members and groups don't count. */
export function findUnknownNames(context: Pick<Context, 'database'>, value: unknown) {
  return toList(value).filter((entry) => !/^(users|groups)-\d+$/.test(entry) && !mentioned(context, entry));
}

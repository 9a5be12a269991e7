import {
  type EventDatetimeValue,
  getInitialState,
} from 'app/_components/Post/fieldTypes/EventDatetime/EventDatetimeValue';
import { isEqual, isPlainObject, pick } from 'es-toolkit';

type Parts = Record<string, unknown>;

/** Keys that belong together. Every other key is merged on its own. */
const PARTS = [
  ['allDayChecked', 'start_datetime', 'end_datetime', 'creator_timezone'],
  ['type', 'id', 'name', 'image'],
];

/**
 * Merges a value that consists of parts, such as an event: parts that the member hasn't changed come from the newer
 * record.
 */
export function joinParts(edited: unknown, before: unknown, now: unknown) {
  if (!isParts(edited) || !isParts(before) || !isParts(now)) return edited;
  const [own, old, recent] = [asEdited(edited), asEdited(before), asEdited(now)];
  const entries = Object.keys({ ...old, ...recent, ...own }).flatMap((key) => {
    const part = PARTS.find((keys) => keys.includes(key)) ?? [key];
    const source = isEqual(pick(own, part), pick(old, part)) ? recent : own;
    return key in source ? [[key, source[key]] as const] : [];
  });
  const joined = Object.fromEntries(entries);
  return isEqual(joined, own) ? edited : joined;
}

const isParts = (value: unknown): value is Parts => isPlainObject(value);

/** The editor converts an event's times to the device's time zone. */
const asEdited = (value: Parts): Parts =>
  'start_datetime' in value
    ? { ...getInitialState({ savedValue: value as unknown as EventDatetimeValue }) }
    : value;

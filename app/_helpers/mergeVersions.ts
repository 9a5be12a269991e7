import { isEqual, isPlainObject, unionBy } from 'es-toolkit';

/** A value that two people, or one person on two devices, can change at the same time. */
export interface Versions<Value> {
  /** The value when this member started editing. */
  base: Value;
  /** The value with this member's changes. */
  edited: Value;
  /** The current value on the server, which others may have changed. */
  now: Value;
}

/** Combines this member's changes with those of others. */
export type Merge<Value> = (versions: Versions<Value>) => Value;

/** For a value that can't be divided, such as a choice: if both have changed it, the member's version stays. */
export const asWhole = <Value>({ base, edited, now }: Versions<Value>): Value =>
  isEqual(edited, base) ? now : edited;

interface EntryOptions<Entry> {
  /** Identifies an entry in all versions. By default, the entry itself. */
  getKey?: (entry: Entry) => unknown;
  /** Merges an entry that both versions contain. */
  mergeEntry?: Merge<Entry>;
}

type List<Entry> = readonly Entry[] | null | undefined;

/**
 * For a list: what either of them has added is there, and what either has removed is gone. The order is the member's
 * if they have changed it.
 */
export function byEntry<Entry>({
  getKey = (entry) => entry,
  mergeEntry = asWhole,
}: EntryOptions<Entry> = {}) {
  const byKey = (list: List<Entry>) => new Map((list ?? []).map((entry) => [getKey(entry), entry]));
  return (versions: Versions<List<Entry>>): Entry[] => {
    const [base, edited, now] = [byKey(versions.base), byKey(versions.edited), byKey(versions.now)];
    const unsorted = new Set([...base.keys(), ...edited.keys()].filter((key) => edited.has(key)));
    const isSorted = !isEqual([...edited.keys()], [...unsorted]);
    const [first, second] = isSorted ? [edited, now] : [now, edited];
    return unionBy([...first], [...second], ([key]) => key).flatMap(([key, entry]) => {
      const [before, own, recent] = [base.get(key), edited.get(key), now.get(key)];
      if (own === undefined || recent === undefined) return base.has(key) ? [] : [entry];
      return [mergeEntry({ base: before ?? recent, edited: own, now: recent })];
    });
  };
}

interface PartOptions<Value> {
  /** How to merge the parts that aren't merged as a whole. */
  merges?: { [Key in keyof Value]?: Merge<Value[Key]> };
  /** Keys that only make sense together, such as the start and the time zone of an event. */
  groups?: readonly (readonly (keyof Value)[])[];
}

/** For an object: both changes stay, and if both have changed the same part, the member's version. */
export function byPart<Value>({ merges = {}, groups = [] }: PartOptions<Value> = {}): Merge<Value> {
  return (versions) => {
    const { base, edited, now } = versions;
    if (!isPlainObject(edited) || !isPlainObject(now)) return asWhole(versions);
    const [old, own, recent] = [isPlainObject(base) ? base : {}, edited, now] as [Value, Value, Value];
    const keys = Object.keys({ ...now, ...edited }) as (keyof Value)[];
    const mergePart = <Key extends keyof Value>(key: Key) => {
      const merge = merges[key];
      if (merge) return merge({ base: old[key], edited: own[key], now: recent[key] });
      const group = groups.find((parts) => parts.includes(key)) ?? [key];
      const isEdited = group.some((part) => !isEqual(own[part], old[part]));
      return (isEdited ? own : recent)[key];
    };
    const parts = keys.map((key) => [key, mergePart(key)] as const);
    return Object.fromEntries(parts.filter(([, value]) => value !== undefined)) as Value;
  };
}

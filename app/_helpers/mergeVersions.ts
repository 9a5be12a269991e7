import { isEqual, isPlainObject } from 'es-toolkit';

/** A value that two people, or one person on two devices, can change at the same time. */
export interface Versions<Value> {
  /** The value when this member started editing. */
  base: Value;
  /** The value with this member's changes. */
  edited: Value;
  /** The current value on the server, which others may have changed. */
  now: Value;
}

/** Decides which version of a part counts. */
export type Rule = <Part>(versions: Versions<Part>) => Part;

/** The newest version counts unless this member has changed it. */
const keepEdits: Rule = ({ base, edited, now }) => (isEqual(edited, base) ? now : edited);

/** Combines this member's changes with those of others. Each kind of value divides into other parts. */
export type Merge<Value> = (versions: Versions<Value>, rule?: Rule) => Value;

/** For a value that can't be divided, such as a choice: if both have changed it, the member's version stays. */
export const asWhole = <Value>(versions: Versions<Value>, rule = keepEdits): Value => rule(versions);

interface EntryOptions<Entry> {
  /** Identifies an entry in all versions. By default, the entry itself. */
  getKey?: (entry: Entry) => unknown;
  /** Merges an entry that both versions contain. */
  mergeEntry?: Merge<Entry>;
}

type List<Entry> = readonly Entry[] | null | undefined;

/**
 * For a list: what either of them has added is there, and what either has removed is gone. If both have changed the
 * order, the member's stays.
 */
export function byEntry<Entry>({
  getKey = (entry) => entry,
  mergeEntry = asWhole,
}: EntryOptions<Entry> = {}) {
  const byKey = (list: List<Entry>) => new Map((list ?? []).map((entry) => [getKey(entry), entry]));
  return (versions: Versions<List<Entry>>, rule = keepEdits): Entry[] => {
    const [base, edited, now] = [byKey(versions.base), byKey(versions.edited), byKey(versions.now)];
    const isSorted = (list: typeof base) => {
      const unsorted = new Set([...base.keys(), ...list.keys()].filter((key) => list.has(key)));
      return !isEqual([...list.keys()], [...unsorted]);
    };
    const all = isSorted(now) && !isSorted(edited) ? [now, edited, base] : [edited, now, base];
    return [...new Set(all.flatMap((list) => [...list.keys()]))].flatMap((key) => {
      if (!rule({ base: base.has(key), edited: edited.has(key), now: now.has(key) })) return [];
      const [own, recent] = [edited.get(key), now.get(key)];
      if (own === undefined || recent === undefined) return own ?? recent ?? base.get(key) ?? [];
      return [mergeEntry({ base: base.get(key) ?? recent, edited: own, now: recent }, rule)];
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
  return (versions, rule = keepEdits) => {
    const { base, edited, now } = versions;
    if (!isPlainObject(edited) || !isPlainObject(now)) return rule(versions);
    const [old, own, recent] = [isPlainObject(base) ? base : {}, edited, now] as [Value, Value, Value];
    const keys = Object.keys({ ...old, ...now, ...edited }) as (keyof Value)[];
    const mergePart = <Key extends keyof Value>(key: Key) => {
      const merge = merges[key];
      if (merge) return merge({ base: old[key], edited: own[key], now: recent[key] }, rule);
      const group = groups.find((parts) => parts.includes(key)) ?? [key];
      const partOf = (value: Value) => Object.fromEntries(group.map((part) => [part, value[part]]));
      return rule({ base: partOf(old), edited: partOf(own), now: partOf(recent) })[key as string];
    };
    const parts = keys.map((key) => [key, mergePart(key)] as const);
    return Object.fromEntries(parts.filter(([, value]) => value !== undefined)) as Value;
  };
}

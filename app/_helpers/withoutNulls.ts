/** A category of the menu that is told as null here stands closed, one that isn't told stands open. */
const SAYS_SOMETHING = 'expand';

/** Servers leave out what they don't know, or say null. Both are the same from here on, so that defaults stand in. */
export function withoutNulls<Value>(value: Value): Value;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return withoutGaps(value).map(withoutNulls);
  if (!isRecord(value)) return value;
  const known = Object.entries(value).filter(([name, entry]) => entry !== null || name === SAYS_SOMETHING);
  return Object.fromEntries(known.map(([name, entry]) => [name, withoutNulls(entry)]));
}

/** Among numbers and texts a null can hold a place. */
export const withoutGaps = (list: unknown[]) =>
  list.every((entry) => typeof entry === 'object') ? list.filter((entry) => entry !== null) : list;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

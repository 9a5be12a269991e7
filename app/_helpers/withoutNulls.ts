/** An exception: a menu category with `expand: null` is closed, and one without the property is open. */
const NULLABLE_KEY = 'expand';

/**
 * Removes null values from JSON, since servers either leave out missing values or send null. Default values then
 * apply to both.
 */
export function withoutNulls<Value>(value: Value): Value;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return withoutGaps(value).map(withoutNulls);
  if (!isRecord(value)) return value;
  const known = Object.entries(value).filter(([name, entry]) => entry !== null || name === NULLABLE_KEY);
  return Object.fromEntries(known.map(([name, entry]) => [name, withoutNulls(entry)]));
}

/** Removes nulls from lists of objects. In other lists, a null can be a placeholder. */
export const withoutGaps = (list: unknown[]) =>
  list.every((entry) => typeof entry === 'object') ? list.filter((entry) => entry !== null) : list;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

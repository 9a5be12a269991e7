/** What the dashboards' JSON answers share. */

export interface Person {
  id: number;
  displayName: string;
  avatarSrc?: string | null;
  alias?: string;
}

/** A lesson or a policy, and whether the member has ticked it off. */
export interface Lesson {
  postId: number;
  name: string;
  completed: boolean;
}

/** A course is a room; its id is the room's. */
export interface CourseRecord<Props> {
  id: number;
  name: string;
  iconUrl?: string | null;
  typeSpecificProps?: Props | null;
}

/** Servers leave out what they don't know, or say null. Without its nulls, an answer takes the defaults for both. */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(withoutNulls) as Value;
  if (typeof value !== 'object' || value === null) return value;
  const known = Object.entries(value).filter(([, entry]) => entry !== null);
  return Object.fromEntries(known.map(([key, entry]) => [key, withoutNulls(entry)])) as Value;
}

import type { SubmitEvent } from 'react';

/** Returns the values of a submitted form's fields. */
export function readFields<Name extends string>(event: SubmitEvent<HTMLFormElement>, ...names: Name[]) {
  const data = new FormData(event.currentTarget);
  return Object.fromEntries(names.map((name) => [name, String(data.get(name) ?? '')])) as Record<
    Name,
    string
  >;
}

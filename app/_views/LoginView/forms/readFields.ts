import type { SubmitEvent } from 'react';

/** The texts of a form's fields at the moment of its submission. */
export function readFields<Name extends string>(event: SubmitEvent<HTMLFormElement>, ...names: Name[]) {
  const data = new FormData(event.currentTarget);
  return Object.fromEntries(names.map((name) => [name, String(data.get(name) ?? '')])) as Record<
    Name,
    string
  >;
}

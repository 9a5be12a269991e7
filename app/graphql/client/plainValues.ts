import { ApolloLink } from '@apollo/client';
import { plainLists } from '__generated__/lists';
import { isRecord, withoutGaps, withoutNulls } from 'app/_helpers/withoutNulls';
import { map } from 'rxjs';

/** Replaces a deleted author. It has every field that a query requests of an author. */
const NOBODY = {
  __typename: 'User',
  id: 0,
  displayName: '',
  avatarSrc: null,
  status: null,
  email: null,
  alias: null,
};

/** Replacements for null, by field name. */
const replacements = new Map<string, unknown>([
  ...plainLists.map((name) => [name, []] as const),
  ['body', ''],
  ['displayName', ''],
  ['name', ''],
  ['user', NOBODY],
]);

/**
 * Replaces null where screens expect a value: some servers return null for empty lists, names, texts and deleted
 * authors. In untyped JSON, such as options and the menu, null values are removed.
 */
export const plainValues = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((response) => {
      if (response.data) tidyFields(response.data);
      return response;
    }),
  ),
);

function tidyFields(record: Record<string, unknown>) {
  for (const [name, value] of Object.entries(record))
    record[name] = value === null ? (replacements.get(name) ?? null) : tidied(value);
}

/** Records of the schema always have a `__typename`. */
function tidied(value: unknown): unknown {
  if (Array.isArray(value)) return withoutGaps(value).map(tidied);
  if (!isRecord(value)) return value;
  if (!('__typename' in value)) return withoutNulls(value);
  tidyFields(value);
  return value;
}

import { ApolloLink } from '@apollo/client';
import { plainLists } from '__generated__/lists';
import { isRecord, withoutGaps, withoutNulls } from 'app/_helpers/withoutNulls';
import { map } from 'rxjs';

/** The author may be gone; what they wrote still stands. It has all that is asked of an author anywhere. */
const NOBODY = {
  __typename: 'User',
  id: 0,
  displayName: '',
  avatarSrc: null,
  status: null,
  email: null,
  alias: null,
};

/** What a record of the schema holds where a server says null. */
const standIns = new Map<string, unknown>([
  ...plainLists.map((name) => [name, []] as const),
  ['body', ''],
  ['displayName', ''],
  ['name', ''],
  ['user', NOBODY],
]);

/**
 * In values whose shape no schema tells, such as options and the menu, a null is the same as nothing. Records of the
 * schema keep their nulls, but for lists, names, authors and what they wrote, and no list of records has gaps.
 */
export const plainValues = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) => {
      if (answer.data) tidyFields(answer.data);
      return answer;
    }),
  ),
);

function tidyFields(record: Record<string, unknown>) {
  for (const [name, value] of Object.entries(record))
    record[name] = value === null ? (standIns.get(name) ?? null) : tidied(value);
}

/** A record of the schema always tells its type. */
function tidied(value: unknown): unknown {
  if (Array.isArray(value)) return withoutGaps(value).map(tidied);
  if (!isRecord(value)) return value;
  if (!('__typename' in value)) return withoutNulls(value);
  tidyFields(value);
  return value;
}

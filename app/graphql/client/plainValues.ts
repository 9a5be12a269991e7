import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';

type Fields = Record<string, unknown>;

/** A category that is told as null here stands closed, one that isn't told stands open. */
const SAYS_SOMETHING = 'expand';

/**
 * Servers leave out what they don't know, or say null. In values whose shape no schema tells, such as options and the
 * menu, both are the same from here on, so that defaults stand in for either. Records of the schema keep their nulls, and
 * no list of records has gaps.
 */
export const plainValues = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) => {
      if (answer.data) tidyFields(answer.data);
      return answer;
    }),
  ),
);

function tidyFields(record: Fields) {
  for (const [name, value] of Object.entries(record)) record[name] = tidied(value);
}

/** A record of the schema always tells its type. */
function tidied(value: unknown): unknown {
  if (Array.isArray(value)) return withoutGaps(value).map(tidied);
  if (!isRecord(value)) return value;
  if (!('__typename' in value)) return withoutNulls(value);
  tidyFields(value);
  return value;
}

export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return withoutGaps(value).map(withoutNulls);
  if (!isRecord(value)) return value;
  const known = Object.entries(value).filter(([name, entry]) => entry !== null || name === SAYS_SOMETHING);
  return Object.fromEntries(known.map(([name, entry]) => [name, withoutNulls(entry)]));
}

/** Among numbers and texts a null can hold a place. */
const withoutGaps = (list: unknown[]) =>
  list.every((entry) => typeof entry === 'object') ? list.filter((entry) => entry !== null) : list;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

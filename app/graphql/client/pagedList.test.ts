/*
 * Checks how the field policy for paged lists merges pages, without links or a server. `after`
 * writes a sequence of pages into a fresh cache and describes the resulting list as a string: the
 * row ids in display order, then ' …' while there is a next page. The table of cases runs once for
 * items that are cache records and once for items nested in a plain object, because the merge can
 * look up the cursor's row only among records.
 */
import { gql, InMemoryCache } from '@apollo/client';
import { expect, test } from 'vitest';
import { pagedList, REFRESH } from './pagedList';
import { listIn } from './useNextPage';

const cursor = 'cursor { page lastId hasMore }';
/**
 * `course` has no selection set, so its lessons are stored as plain objects rather than
 * references. `getChat` passes the cursor as a variable of its own instead of inside `input`.
 */
const LISTS = {
  getThings: gql(`query A($input: I) { getThings(input: $input) { things { id } ${cursor} } }`),
  getCourse: gql(`query B($input: I) { getCourse(input: $input) { course ${cursor} } }`),
  getChat: gql(
    `query C($room: I, $cursor: I) { getChat(room: $room, cursor: $cursor) { things { id } ${cursor} } }`,
  ),
};

interface Page {
  rows: readonly number[];
  /** The row that the page starts after. Without it, this is the first page. */
  below?: number;
  isRefresh?: boolean;
  isLast?: boolean;
}

/** What a list shows after these pages have arrived, and whether it has more. */
function after(pages: readonly Page[], list: keyof typeof LISTS = 'getThings') {
  const fields = {
    getThings: pagedList('things'),
    getCourse: pagedList('course.lessons'),
    getChat: pagedList('things', { growsAtFront: true }),
  };
  const cache = new InMemoryCache({ typePolicies: { Query: { fields } } });
  const query = LISTS[list];
  // The policy leaves the cursor out of the cache key, so a read without one returns the rows of
  // all pages.
  const ask = (place?: object) =>
    list === 'getChat' ? { room: 1, cursor: place } : { input: { cursor: place } };
  for (const { rows, below, isRefresh, isLast = false } of pages) {
    const things = rows.map((id) => ({ __typename: 'Thing', id }));
    // The cursor names the row farthest from the top, which in a chat is the first one shown.
    const lastId = list === 'getChat' ? rows[0] : rows.at(-1);
    const answer = { things, course: { lessons: things }, cursor: { page: 1, lastId, hasMore: !isLast } };
    cache.writeQuery({
      query,
      variables: ask(below ? { page: 1, lastId: below } : undefined),
      data: { [list]: answer },
      extensions: isRefresh ? { [REFRESH]: true } : undefined,
    });
  }
  // biome-ignore lint/suspicious/noExplicitAny: each list has its own shape
  const shown = cache.readQuery<any>({ query, variables: ask() })[list];
  const ids = (shown.things ?? shown.course.lessons).map(({ id }: { id: number }) => id);
  return `${ids.join(' ')}${shown.cursor.hasMore ? ' …' : ''}`;
}

const PAGES = [{ rows: [9, 8, 7, 6] }, { rows: [5, 4], below: 6 }];
const refresh = (...rows: number[]) => ({ rows, isRefresh: true });

// For example, the refresh 9 7 6 5 matches places 0, 2, 3 and 4 of 9 8 7 6 5 4. The one row it
// lacks in that range is within the limit of 4 / 3, so the range is replaced and 4 stays below.
test.each<[name: string, pages: Page[], shown: string]>([
  [
    'a refresh adds new rows on top and keeps the rows below',
    [...PAGES, refresh(10, 9, 8, 7)],
    '10 9 8 7 6 5 4 …',
  ],
  [
    'a refresh removes a row that moved up from its old position',
    [...PAGES, refresh(5, 9, 8, 7)],
    '5 9 8 7 6 4 …',
  ],
  ['a refresh removes a row that no longer exists', [...PAGES, refresh(9, 7, 6, 5)], '9 7 6 5 4 …'],
  [
    'a refresh that contains only new rows restarts the list',
    [...PAGES, refresh(14, 13, 12, 11)],
    '14 13 12 11 …',
  ],
  [
    'a refreshed first page that is also the last replaces the whole list',
    [...PAGES, { ...refresh(9, 8), isLast: true }],
    '9 8',
  ],
  [
    'a refetched page removes rows that no longer exist',
    [...PAGES, { rows: [7, 6, 4], below: 8 }],
    '9 8 7 6 4 …',
  ],
  [
    'a refetched page that is now the last removes the rows below',
    [...PAGES, { rows: [7, 6], below: 8, isLast: true }],
    '9 8 7 6',
  ],
  [
    'a complete list has a next page again after it has grown',
    [{ rows: [9, 7], isLast: true }, refresh(9, 8, 7)],
    '9 8 7 …',
  ],
  [
    'a list continues after its refetched end if its last row has moved or is gone',
    [...PAGES, { rows: [5, 3], below: 6 }, { rows: [2, 1], below: 3 }],
    '9 8 7 6 5 3 2 1 …',
  ],
])('pagedList: %s', (_, pages, shown) => {
  expect(after(pages)).toBe(shown);
  expect(after(pages, 'getCourse')).toBe(shown);
});

test('a refetched page removes rows that no longer exist between it and the page above', () => {
  // The row after 7 is at place 3, so the replaced range starts there and takes 6 with it. This
  // needs cache records: for plain items the range would start at the first known row, 5, and 6
  // would stay.
  expect(after([...PAGES, { rows: [5, 4, 3], below: 7 }])).toBe('9 8 7 5 4 3 …');
});

test('a chat grows at the front, and a refresh adds new messages at the end', () => {
  // From the top, the first two pages give 7 6 5 4 3, with the repeated 5 kept once. The refresh 8
  // 7 6 then replaces 7 6, and the list is reversed again for display.
  const pages = [{ rows: [5, 6, 7] }, { rows: [3, 4, 5], below: 5 }, refresh(6, 7, 8)];
  expect(after(pages, 'getChat')).toBe('3 4 5 6 7 8 …');
});

test('a paged query without a field policy fails at once', () => {
  expect(() => listIn(LISTS.getThings, undefined)).toThrow('getThings');
});

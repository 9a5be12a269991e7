/*
 * Reads fifty rows in pages of ten while rows that were just read disappear, and expects every id
 * to turn up.
 */
import { range } from 'es-toolkit';
import { expect, test } from 'vitest';
import { pageOf } from './paging';

test('a list that is read page by page is complete although rows are removed meanwhile', () => {
  let rows = range(1, 51).map((id) => ({ id }));
  // A set, because pages are repeated: after 1 to 10, rows 8 to 10 vanish, and the next page shows
  // 1 to 7 and 11 to 13.
  const read = new Set<number>();
  let cursor = { page: 0, lastId: 0, hasMore: true };
  while (cursor.hasMore) {
    const next = pageOf(rows, cursor, 10);
    for (const { id } of next.shown) read.add(id);
    cursor = next.cursor;
    // The last rows that were read are deleted.
    if (rows.length > 40) rows = rows.filter(({ id }) => id > cursor.lastId || id <= cursor.lastId - 3);
  }
  expect([...read]).toEqual(range(1, 51));
});

/*
 * Checks which cursors `takeStale` hands out as rows arrive, move or vanish. It also clears marks
 * and drops pages, so the order of the calls within a test matters.
 */
import { expect, test } from 'vitest';
import { LaterPages } from './laterPages';

const ids = Array.from({ length: 12 }, (_, index) => index + 1);

/** A list of twelve rows with three per page. */
function makePages() {
  const pages = new LaterPages(3);
  for (const lastId of [3, 6, 9]) pages.add({ page: 1, lastId });
  const takeFrom = (first: number, last: number, rows = ids) =>
    pages.takeStale(rows, first, last).map(({ lastId }) => lastId);
  return { pages, takeFrom };
}

test('a stale page is refetched once, and only when it is in view', () => {
  const { pages, takeFrom } = makePages();
  expect(takeFrom(0, 11)).toEqual([]);
  pages.markStale();
  expect(takeFrom(0, 2)).toEqual([]);
  // Positions 4 to 6 touch the pages that start at 3 and 6. Both are fresh afterwards, which
  // leaves 9 for the next call.
  expect(takeFrom(4, 6)).toEqual([3, 6]);
  expect(takeFrom(4, 11)).toEqual([9]);
  pages.markStale();
  expect(takeFrom(3, 3)).toEqual([3]);
});

test('rows that new posts push off the first page get a page of their own, and no page is fetched twice', () => {
  const { pages, takeFrom } = makePages();
  pages.add({ page: 2, lastId: 1 });
  pages.markStale();
  expect(takeFrom(0, 13, [101, 102, ...ids])).toEqual([1, 3, 6, 9]);
  pages.add({ page: 3, lastId: 2 });
  pages.markStale();
  // The page after row 1 would start at 2, but the one after row 2 starts at 3, right where the
  // first page ends, so the former is dropped.
  expect(takeFrom(0, 12, [101, ...ids])).toEqual([2, 3, 6, 9]);
});

test('a page whose first row is gone or has moved up starts where the refetched page before it ends', () => {
  const { pages, takeFrom } = makePages();
  pages.addNext({ page: 1, lastId: 4 });
  expect(takeFrom(0, 10, [6, 1, 2, 4, 5, 7, 8, 9, 10, 11, 12])).toEqual([4]);
  // The cursor is known by now, so its page stays fresh.
  pages.addNext({ page: 1, lastId: 4 });
  expect(takeFrom(0, 10, [6, 1, 2, 4, 5, 7, 8, 9, 10, 11, 12])).toEqual([]);
});

import type { GetListInput, ListCursorInput } from '../__generated__/operations';

const MOST_A_PAGE = 100;

export function pageSizeOf({ pageSize }: GetListInput) {
  return Math.min(Math.max(pageSize ?? 30, 1), MOST_A_PAGE);
}

/**
 * Cuts the next page out of a whole, ordered list. A page begins after the row that the one before it ended with, so
 * that rows which came or went meanwhile are neither repeated nor left out.
 */
export function pageOf<Row extends { id: number }>(
  rows: readonly Row[],
  cursor: ListCursorInput | null | undefined,
  pageSize: number,
) {
  const { page, lastId } = cursor ?? { page: 0, lastId: 0 };
  const last = rows.findIndex(({ id }) => id === lastId);
  const start = last >= 0 ? last + 1 : page * pageSize;
  const shown = rows.slice(start, start + pageSize);
  return {
    shown,
    cursor: {
      page: page + 1,
      lastId: shown.at(-1)?.id ?? lastId,
      hasMore: start + pageSize < rows.length,
    },
  };
}

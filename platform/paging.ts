import type { GetListInput, ListCursorInput } from '../__generated__/operations';

const MAX_PAGE_SIZE = 100;

export function pageSizeOf({ pageSize }: GetListInput) {
  return Math.min(Math.max(pageSize ?? 30, 1), MAX_PAGE_SIZE);
}

/**
 * Returns the next page of a complete, sorted list. The cursor names the last row of the previous page, so that rows
 * added or removed in the meantime neither repeat nor skip others. If that row is gone, the previous page is repeated.
 */
export function pageOf<Row extends { id: number }>(
  rows: readonly Row[],
  cursor: ListCursorInput | null | undefined,
  pageSize: number,
) {
  const { page, lastId } = cursor ?? { page: 0, lastId: 0 };
  const last = rows.findIndex(({ id }) => id === lastId);
  const isRepeated = last < 0 && page > 0;
  const start = isRepeated ? (page - 1) * pageSize : last + 1;
  const shown = rows.slice(start, start + pageSize);
  return {
    shown,
    cursor: {
      page: isRepeated ? page : page + 1,
      lastId: shown.at(-1)?.id ?? lastId,
      hasMore: start + pageSize < rows.length,
    },
  };
}

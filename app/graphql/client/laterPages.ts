import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getOperationAST } from 'graphql';
import { type Cursor, pageOptionsIn } from './pagedList';

interface LaterPage {
  /** The page starts after the row `lastId`. */
  cursor: Cursor;
  isStale: boolean;
}

/**
 * The pages of a list after the first. A live event refetches only the first page; the others become stale, and are
 * refetched once they are in view, for example to show which posts are read.
 */
export class LaterPages {
  private pages: LaterPage[] = [];

  constructor(private readonly pageSize: number) {}

  add({ page, lastId }: Cursor) {
    this.pages = this.pages.filter(({ cursor }) => cursor.lastId !== lastId);
    this.pages.push({ cursor: { page, lastId }, isStale: false });
  }

  /** Notes where the page after a refetched one starts. If that is new, the page may be stale. */
  addNext(next: Cursor | null | undefined) {
    if (!next) return;
    const { page, lastId } = next;
    const known = this.pages.find(({ cursor }) => cursor.lastId === lastId);
    if (known) known.cursor = { page, lastId };
    else this.pages.push({ cursor: { page, lastId }, isStale: true });
  }

  markStale() {
    for (const page of this.pages) page.isStale = true;
  }

  /** The cursors of the last pages, at most `most`, of a list with `pageCount` pages. */
  lastOf(pageCount: number, most: number): Cursor[] {
    const newest = new Map(this.pages.map(({ cursor }) => [cursor.page, cursor]));
    return [...newest.values()].filter(({ page }) => page < pageCount).slice(-most);
  }

  /** The cursors of the stale pages that contain rows from `first` to `last`. The pages no longer count as stale. */
  takeStale(ids: readonly number[], first: number, last: number): Cursor[] {
    if (!this.pages.some(({ isStale }) => isStale)) return [];
    const starts = this.findStarts(ids);
    this.pages = starts.map(({ page }) => page);
    return starts
      .filter(({ start }, index) => start <= last && (starts[index + 1]?.start ?? ids.length) > first)
      .filter(({ page }) => page.isStale)
      .map(({ page }) => {
        page.isStale = false;
        return page.cursor;
      });
  }

  /** The pages in list order. Skips those whose first row is gone, or whose rows the previous page has too. */
  private findStarts(ids: readonly number[]) {
    const places = new Map(ids.map((id, position) => [id, position]));
    const starts = this.pages
      .map((page) => ({ page, start: (places.get(page.cursor.lastId) ?? Number.NaN) + 1 }))
      .filter(({ start }) => start > 0)
      .sort((a, b) => a.start - b.start);
    const needed: typeof starts = [];
    for (const [index, page] of starts.entries()) {
      const before = needed.at(-1)?.start ?? 0;
      const next = starts[index + 1]?.start ?? Number.POSITIVE_INFINITY;
      if (next - before > this.pageSize) needed.push(page);
    }
    return needed;
  }
}

const byList = new Map<string, LaterPages>();

/** Kept as long as the app runs, since the cache keeps the list, too. */
export function laterPagesOf(query: DocumentNode, firstPage: OperationVariables) {
  const list = `${getOperationAST(query)?.name?.value} ${JSON.stringify(firstPage)}`;
  const pages = byList.get(list) ?? new LaterPages(pageOptionsIn(firstPage).pageSize ?? 0);
  byList.set(list, pages);
  return pages;
}

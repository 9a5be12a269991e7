import { ApolloLink, type FieldPolicy, type OperationVariables, type Reference } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/cache';
import { differenceBy, uniqBy } from 'es-toolkit';
import { map } from 'rxjs';

/** Where a page starts. The server returns it with the previous page, and gets it back unchanged. */
export interface Cursor {
  page: number;
  lastId: number;
}

/** For servers that leave the cursor out. */
const NO_MORE = { page: 0, lastId: 0, hasMore: false };

type Page = { cursor: Cursor & { hasMore?: boolean } } & Record<string, unknown>;

/** A cache record, or an item of search results, where a post and a member may have the same id. */
type Item = Reference | { id: number; typeSpecificProps?: { listItemType?: string } | null };

type Items = readonly Item[];

function identityOf(item: Item) {
  return '__ref' in item ? item.__ref : `${item.typeSpecificProps?.listItemType ?? 'post'}:${item.id}`;
}

interface PageOptions {
  pageSize?: number | null;
  cursor?: Cursor | null;
}

/** Most operations take their options in one `input`, some as separate variables. */
export function pageOptionsIn(variables: OperationVariables): PageOptions {
  return ('input' in variables ? variables.input : variables) ?? {};
}

/** The variables for the page at `cursor`, made from those of the first page. */
export function atCursor<Variables extends OperationVariables>(
  firstPage: Variables,
  cursor: Cursor | undefined,
): Variables {
  const options = { ...pageOptionsIn(firstPage), cursor };
  return 'input' in firstPage ? { ...firstPage, input: options } : { ...firstPage, ...options };
}

/** Set in the context of requests that the member didn't start (see `refreshList`). */
export const REFRESH = 'refresh';

/** Marks responses to such requests for the cache. The server gets the same request either way. */
export const markRefreshes = new ApolloLink((operation, forward) => {
  const { [REFRESH]: isRefresh } = operation.getContext();
  const mark = (response: ApolloLink.Result) => ({
    ...response,
    extensions: { ...response.extensions, [REFRESH]: true },
  });
  return isRefresh ? forward(operation).pipe(map(mark)) : forward(operation);
});

interface Options {
  /** Further pages are added at the front, as in a chat, whose newest message is at the end. */
  growsAtFront?: boolean;
}

/**
 * A field policy that keeps all pages of a list in one cache entry, in whatever order they arrive. `path` names the
 * items in the response; in `holder.items` they are one level deeper. Everything else comes from the first page.
 * - A first page restarts the list.
 * - The next page is appended.
 * - A refreshed first page, or any other page that is fetched again, replaces the rows that it covered before, so
 * that a member far down the list keeps their place. If it extends past the last row, the list continues from its
 * end. If its rows no longer connect to the others, a first page restarts the list, and any other is dropped.
 */
export function pagedList(path: string, { growsAtFront = false }: Options = {}): FieldPolicy<Page> {
  const [items = path, holder] = path.split('.').reverse();
  // The first page is on top here, even if the list shows it at the end.
  const fromTop = (list: Items) => (growsAtFront ? list.toReversed() : list);
  const itemsOf = (response: Page) => {
    const existing = holder ? (response[holder] as Page | null) : response;
    // Some servers send null instead of an empty list.
    return fromTop((existing?.[items] as Items | null | undefined) ?? []);
  };
  const withItems = (response: Page, list: Items): Page =>
    holder
      ? { ...response, [holder]: { ...(response[holder] as Page), [items]: fromTop(list) } }
      : { ...response, [items]: fromTop(list) };

  return {
    keyArgs: (args, { fieldName }) => `${fieldName}:${canonicalStringify(atCursor(args ?? {}, undefined))}`,
    merge(existing, response, { args, extensions }) {
      const incoming = { ...response, cursor: response?.cursor ?? NO_MORE };
      const { cursor } = pageOptionsIn(args ?? {});
      const page = itemsOf(incoming);
      if (!existing || (!cursor && !extensions?.[REFRESH])) return withItems(incoming, page);
      const list = itemsOf(existing);
      if (cursor?.page === existing.cursor.page && cursor.lastId === existing.cursor.lastId) {
        return withItems({ ...existing, cursor: incoming.cursor }, uniqBy([...list, ...page], identityOf));
      }
      const range = findReplacedRange(page, list, cursor);
      if (!range) return cursor ? existing : withItems(incoming, page);
      // Rows of this page may have been elsewhere in the list before.
      const above = differenceBy(list.slice(0, range.start), page, identityOf);
      const rest = differenceBy(list.slice(range.end), page, identityOf);
      // If the page continues past the loaded rows, those that it lacks have moved or no longer exist.
      const isEnd = incoming.cursor.hasMore === false || rest.length <= range.rowsAfter;
      const below = isEnd ? [] : rest;
      const newest = cursor ? existing : incoming;
      const { cursor: end } = below.length > 0 ? existing : incoming;
      return withItems({ ...newest, cursor: end }, [...above, ...page, ...below]);
    },
  };
}

/**
 * Finds the rows that a refetched page replaces: from the row after the cursor (or the top) to the last row that is
 * also in the list. Rows that have moved past many others don't count as the end. Returns undefined if there may be a
 * gap between the page and the rest.
 */
function findReplacedRange(page: Items, list: Items, cursor: Cursor | null | undefined) {
  const places = new Map(list.map((item, index) => [identityOf(item), index]));
  const known = page.flatMap((item) => places.get(identityOf(item)) ?? []);
  const [first = 0] = known;
  // The cursor's row may have moved, too.
  const starts = cursor ? [placeAfter(cursor, list) ?? first, first] : [0];
  for (const start of starts) {
    const last = known.findLast((index) => {
      const kept = known.filter((other) => start <= other && other <= index).length;
      return kept > 0 && index + 1 - start - kept <= page.length / 3;
    });
    if (last === undefined) continue;
    const rowsAfter = page.length - 1 - page.findIndex((item) => places.get(identityOf(item)) === last);
    return { start, end: last + 1, rowsAfter };
  }
  return undefined;
}

/** Only for cache records: the ids of other items may differ from those in cursors. */
function placeAfter({ lastId }: Cursor, list: Items) {
  const end = `:${lastId}`;
  const index = list.findIndex((item) => '__ref' in item && item.__ref.endsWith(end));
  return index < 0 ? undefined : index + 1;
}

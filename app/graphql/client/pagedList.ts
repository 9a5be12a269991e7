import { ApolloLink, type FieldPolicy, type OperationVariables, type Reference } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/cache';
import { differenceBy, uniqBy } from 'es-toolkit';
import { map } from 'rxjs';

/** Where a page begins: the server names the place with the page before, and gets it back as it is. */
export interface Cursor {
  page: number;
  lastId: number;
}

/** Of a server that doesn't tell how its list goes on. */
const NO_MORE = { page: 0, lastId: 0, hasMore: false };

type Answer = { cursor: Cursor & { hasMore?: boolean } } & Record<string, unknown>;

/** A record of the cache, or one that search results hold themselves, where a post and a member may share an id. */
type Item = Reference | { id: number; typeSpecificProps?: { listItemType?: string } | null };

type Items = readonly Item[];

function identityOf(item: Item) {
  return '__ref' in item ? item.__ref : `${item.typeSpecificProps?.listItemType ?? 'post'}:${item.id}`;
}

interface PageOptions {
  pageSize?: number | null;
  cursor?: Cursor | null;
}

/** Most operations take everything in one `input`, some take it as variables beside each other. */
export function pageOptionsIn(variables: OperationVariables): PageOptions {
  return ('input' in variables ? variables.input : variables) ?? {};
}

/** What asks for the page at `cursor`, made of what asks for the first one. */
export function atCursor<Variables extends OperationVariables>(
  firstPage: Variables,
  cursor: Cursor | undefined,
): Variables {
  const options = { ...pageOptionsIn(firstPage), cursor };
  return 'input' in firstPage ? { ...firstPage, input: options } : { ...firstPage, ...options };
}

/** Set in the context of what nobody has asked for by hand (see `refreshList`). */
export const REFRESH = 'refresh';

/** Tells the cache which answers came unasked; the server is asked the same either way. */
export const markRefreshes = new ApolloLink((operation, forward) => {
  const { [REFRESH]: isRefresh } = operation.getContext();
  const mark = (answer: ApolloLink.Result) => ({
    ...answer,
    extensions: { ...answer.extensions, [REFRESH]: true },
  });
  return isRefresh ? forward(operation).pipe(map(mark)) : forward(operation);
});

interface Options {
  /** Further pages come in front, as in a chat, which has its newest message at the end. */
  growsAtFront?: boolean;
}

/**
 * Keeps all pages of a list in one cached answer, whatever order they arrive in. `path` names the items in the answer;
 * `holder.items` stand one level deeper. What stands beside them is the first page's.
 *
 * - A first page starts the list anew.
 * - The next page is appended.
 * - A first page that comes unasked, or any other page once more, takes the place of the rows that it held before. A
 *   reader far down keeps the rows around them. If it no longer meets the others, the list starts anew with the first
 *   page, and does without any other.
 */
export function pagedList(path: string, { growsAtFront = false }: Options = {}): FieldPolicy<Answer> {
  const [items = path, holder] = path.split('.').reverse();
  // The first page is on top here, wherever the list shows it.
  const fromTop = (list: Items) => (growsAtFront ? list.toReversed() : list);
  const itemsOf = (answer: Answer) => {
    const held = holder ? (answer[holder] as Answer | null) : answer;
    // Some servers say null where there is nothing.
    return fromTop((held?.[items] as Items | null | undefined) ?? []);
  };
  const withItems = (answer: Answer, list: Items): Answer =>
    holder
      ? { ...answer, [holder]: { ...(answer[holder] as Answer), [items]: fromTop(list) } }
      : { ...answer, [items]: fromTop(list) };

  return {
    keyArgs: (args, { fieldName }) => `${fieldName}:${canonicalStringify(atCursor(args ?? {}, undefined))}`,
    merge(held, answer, { args, extensions }) {
      const incoming = { ...answer, cursor: answer?.cursor ?? NO_MORE };
      const { cursor } = pageOptionsIn(args ?? {});
      const page = itemsOf(incoming);
      if (!held || (!cursor && !extensions?.[REFRESH])) return withItems(incoming, page);
      const list = itemsOf(held);
      if (cursor?.page === held.cursor.page && cursor.lastId === held.cursor.lastId) {
        return withItems({ ...held, cursor: incoming.cursor }, uniqBy([...list, ...page], identityOf));
      }
      const place = findPlace(page, list, !cursor);
      if (!place) return cursor ? held : withItems(incoming, page);
      // Rows of the page may have moved.
      const above = differenceBy(list.slice(0, place.start), page, identityOf);
      const below =
        incoming.cursor.hasMore === false ? [] : differenceBy(list.slice(place.end), page, identityOf);
      const newest = cursor ? held : incoming;
      const { cursor: end } = below.length > 0 ? held : incoming;
      return withItems({ ...newest, cursor: end }, [...above, ...page, ...below]);
    },
  };
}

/**
 * Which rows a page that comes once more takes the place of: those from its first row, or from the top, to the last one
 * that both have. A row that has moved over too many others doesn't tell where the page ends. Undefined if there may be
 * a gap between the page and the rest.
 */
function findPlace(page: Items, list: Items, isFirst: boolean) {
  const places = new Map(list.map((item, place) => [identityOf(item), place]));
  const known = page.flatMap((item) => places.get(identityOf(item)) ?? []);
  const start = isFirst ? 0 : (known[0] ?? 0);
  const last = known.findLast((place) => {
    const kept = known.filter((other) => start <= other && other <= place).length;
    return kept > 0 && place + 1 - start - kept <= page.length / 3;
  });
  return last === undefined ? undefined : { start, end: last + 1 };
}

import { ApolloLink, type FieldPolicy, type OperationVariables, type Reference } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/cache';
import { chunk, uniqBy } from 'es-toolkit';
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

/** How many items the cache reads as one. */
export const BLOCK_SIZE = 60;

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
 *
 * The cache holds the items in blocks. When one of them changes, it hands out the other blocks as they are, so that a
 * list of thousands costs no more than a short one. `BlockCache` joins them for whoever reads.
 */
export function pagedList(path: string, { growsAtFront = false }: Options = {}): FieldPolicy<Answer> {
  const [items = path, holder] = path.split('.').reverse();
  // Some servers say null where there is nothing.
  const itemsOf = (answer: Answer) => (holder ? (answer[holder] as Answer | null) : answer)?.[items] ?? [];
  // From here on the first page is on top, wherever the list shows it.
  const fromTop = growsAtFront ? mirrored : (blocks: readonly Items[]) => blocks;
  const blocksOf = (held: Answer) =>
    fromTop(holder ? [itemsOf(held) as Items] : (itemsOf(held) as readonly Items[]));
  const withBlocks = (answer: Answer, blocks: readonly Items[]): Answer => {
    const inOrder = fromTop(blocks);
    // Lists that stand deeper are short, and plain values.
    return holder
      ? { ...answer, [holder]: { ...(answer[holder] as Answer), [items]: inOrder.flat() } }
      : { ...answer, [items]: inOrder };
  };

  return {
    keyArgs: (args, { fieldName }) => `${fieldName}:${canonicalStringify(atCursor(args ?? {}, undefined))}`,
    merge(held, answer, { args, extensions }) {
      const incoming = { ...answer, cursor: answer?.cursor ?? NO_MORE };
      const { cursor } = pageOptionsIn(args ?? {});
      const page = fromTop([itemsOf(incoming) as Items]).flat();
      const startAnew = () => withBlocks(incoming, chunk(page, BLOCK_SIZE));
      if (!held || (!cursor && !extensions?.[REFRESH])) return startAnew();
      const blocks = blocksOf(held);
      if (cursor?.page === held.cursor.page && cursor.lastId === held.cursor.lastId) {
        return withBlocks({ ...held, cursor: incoming.cursor }, append(blocks, page));
      }
      const place = findPlace(page, blocks, !cursor);
      if (!place) return cursor ? held : startAnew();
      const above = rowsBetween(blocks, 0, place.start, page);
      const below = incoming.cursor.hasMore === false ? [] : rowsBetween(blocks, place.end, Infinity, page);
      const newest = cursor ? held : incoming;
      return withBlocks({ ...newest, cursor: (below.length > 0 ? held : incoming).cursor }, [
        ...above,
        page,
        ...below,
      ]);
    },
  };
}

const mirrors = new WeakMap<Items, Items>();

/** The list from its end. A block that stays the same has the same mirror image, so that the cache knows it again. */
function mirrored(blocks: readonly Items[]) {
  return blocks.toReversed().map((block) => {
    const image = mirrors.get(block) ?? block.toReversed();
    mirrors.set(block, image);
    mirrors.set(image, block);
    return image;
  });
}

const identities = new WeakMap<Items, Set<string>>();

/** Blocks stay the same while the list grows, so each is looked through only once. */
function identitiesOf(block: Items) {
  const known = identities.get(block) ?? new Set(block.map(identityOf));
  identities.set(block, known);
  return known;
}

function append(blocks: readonly Items[], items: Items) {
  const added = uniqBy(items, identityOf).filter((item) => {
    const identity = identityOf(item);
    return !blocks.some((block) => identitiesOf(block).has(identity));
  });
  const last = blocks.at(-1) ?? [];
  return last.length + added.length > BLOCK_SIZE
    ? [...blocks, added]
    : [...blocks.slice(0, -1), [...last, ...added]];
}

/**
 * Which rows a page that comes once more takes the place of: those from its first row, or from the top, to the last one
 * that both have. A row that has moved over too many others doesn't tell where the page ends. Undefined if there may be
 * a gap between the page and the rest.
 */
function findPlace(page: Items, blocks: readonly Items[], isFirst: boolean) {
  const places = new Map(blocks.flat().map((item, place) => [identityOf(item), place]));
  const known = page.flatMap((item) => places.get(identityOf(item)) ?? []);
  const start = isFirst ? 0 : (known[0] ?? 0);
  const last = known.findLast((place) => {
    const kept = known.filter((other) => start <= other && other <= place).length;
    return kept > 0 && place + 1 - start - kept <= page.length / 3;
  });
  return last === undefined ? undefined : { start, end: last + 1 };
}

/** The rows from `start` to before `end`, but for those of the page, which may have moved. */
function rowsBetween(blocks: readonly Items[], start: number, end: number, page: Items) {
  const isOnPage = new Set(page.map(identityOf));
  let passed = 0;
  return blocks.flatMap((block) => {
    const first = passed;
    passed += block.length;
    const rows = block.filter(
      (item, place) => start <= first + place && first + place < end && !isOnPage.has(identityOf(item)),
    );
    if (rows.length === block.length) return [block];
    return rows.length > 0 ? [rows] : [];
  });
}

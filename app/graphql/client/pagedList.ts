import type { FieldPolicy, OperationVariables, Reference } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/cache';
import { chunk, uniqBy } from 'es-toolkit';

/** Where a page begins: the server names the place with the page before, and gets it back as it is. */
export interface Cursor {
  page: number;
  lastId: number;
}

type Answer = { cursor: Cursor } & Record<string, unknown>;

/** A record of the cache, or one that search results hold themselves, where a post and a member may share an id. */
type Item = Reference | { id: number; typeSpecificProps?: { listItemType?: string } | null };

type Items = readonly Item[];

/** How many items the cache reads as one. */
const BLOCK_SIZE = 60;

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
  cursor: Cursor | null | undefined,
): Variables {
  const options = { ...pageOptionsIn(firstPage), cursor };
  return 'input' in firstPage ? { ...firstPage, input: options } : { ...firstPage, ...options };
}

interface Options {
  /** Further pages come in front, as in a chat, which has its newest message at the end. */
  growsAtFront?: boolean;
}

/**
 * Keeps all pages of a list in one cached answer, whatever order they arrive in. `path` names the items in the answer;
 * `holder.items` stand one level deeper. What stands beside them is the first page's.
 *
 * - A first page (no cursor) starts the list anew.
 * - A further page is appended, unless the list has moved on from the place that it was asked for.
 * - A refresh (cursor `null`) puts the newest first page on top of the pages held, as long as the two still meet;
 *   a reader far down keeps the rows around them.
 *
 * The cache holds the items in blocks. When one of them changes, it hands out the other blocks as they are, so that a
 * list of thousands costs no more than a short one. `BlockCache` joins them for whoever reads.
 */
export function pagedList(path: string, { growsAtFront = false }: Options = {}): FieldPolicy<Answer> {
  const [items = path, holder] = path.split('.').reverse();
  const itemsOf = (answer: Answer) => (holder ? (answer[holder] as Answer) : answer)[items];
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
    merge(held, incoming, { args }) {
      const { cursor } = pageOptionsIn(args ?? {});
      const newItems = fromTop([itemsOf(incoming) as Items]).flat();
      const startAnew = () => withBlocks(incoming, chunk(newItems, BLOCK_SIZE));
      if (!held || cursor === undefined) return startAnew();
      const blocks = blocksOf(held);
      if (cursor === null) {
        const later = itemsBelow(newItems, blocks);
        return later ? withBlocks({ ...incoming, cursor: held.cursor }, [newItems, ...later]) : startAnew();
      }
      if (cursor.page !== held.cursor.page || cursor.lastId !== held.cursor.lastId) return held;
      return withBlocks({ ...held, cursor: incoming.cursor }, append(blocks, newItems));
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
 * What stays of the list below its newest first page; undefined if there may be a gap between the two. The list goes
 * on after the last item that both have, unless it has jumped up over too many others to tell where it stood.
 */
function itemsBelow(firstPage: Items, blocks: readonly Items[]) {
  const isOnTop = new Set(firstPage.map(identityOf));
  const top = blocks
    .slice(0, 3)
    .flat()
    .slice(0, 2 * firstPage.length);
  const last = firstPage.findLast((item) => top.some((other) => identityOf(other) === identityOf(item)));
  const meeting = last ? top.findIndex((item) => identityOf(item) === identityOf(last)) : -1;
  const gone = top.slice(0, meeting).filter((item) => !isOnTop.has(identityOf(item)));
  if (meeting < 0 || gone.length > firstPage.length / 3) return undefined;

  let toPass = meeting + 1;
  return blocks.flatMap((block) => {
    const passed = Math.min(toPass, block.length);
    toPass -= passed;
    if (passed === 0 && !block.some((item) => isOnTop.has(identityOf(item)))) return [block];
    const rest = block.slice(passed).filter((item) => !isOnTop.has(identityOf(item)));
    return rest.length > 0 ? [rest] : [];
  });
}

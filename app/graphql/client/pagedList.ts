import type { FieldPolicy, Reference } from '@apollo/client';
import { chunk, uniqBy } from 'es-toolkit';

interface Cursor {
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

/**
 * Keeps all pages of a list in one cached answer, whatever order they arrive in.
 *
 * - A first page (no cursor) starts the list anew.
 * - A further page is appended, unless the list has moved on from the place that it was asked for.
 * - A refresh (cursor `null`) puts the newest first page on top of the pages held, as long as the two still meet;
 *   a reader far down keeps the rows around them.
 *
 * The cache holds the items in blocks. When one of them changes, it hands out the other blocks as they are, so that a
 * list of thousands costs no more than a short one. `BlockCache` joins them for whoever reads.
 */
export function pagedList(items: string, keys = ['type', 'id', 'filters', 'pageSize']): FieldPolicy<Answer> {
  return {
    keyArgs: ['input', keys],
    merge(held, incoming, { args }) {
      const cursor: Cursor | null | undefined = args?.input.cursor;
      const newItems = incoming[items] as Items;
      const startAnew = () => ({ ...incoming, [items]: chunk([...newItems], BLOCK_SIZE) });
      if (!held || cursor === undefined) return startAnew();
      const blocks = held[items] as readonly Items[];
      if (cursor === null) {
        const later = itemsBelow(newItems, blocks);
        return later ? { ...incoming, cursor: held.cursor, [items]: [newItems, ...later] } : startAnew();
      }
      if (cursor.page !== held.cursor.page || cursor.lastId !== held.cursor.lastId) return held;
      return { ...held, cursor: incoming.cursor, [items]: append(blocks, newItems) };
    },
  };
}

type Held = { cursor: Cursor } & Record<string, Record<string, unknown>>;

/** The same for short lists of plain values that stand one level deeper; what stands beside them is the first page's. */
export function nestedPagedList(holder: string, items: string, keys: string[]): FieldPolicy<Held> {
  return {
    keyArgs: ['input', keys],
    merge(held, incoming, { args }) {
      const cursor: Cursor | undefined = args?.input.cursor;
      if (!held || !cursor) return incoming;
      if (cursor.page !== held.cursor.page || cursor.lastId !== held.cursor.lastId) return held;
      const all = [held, incoming].flatMap((answer) => answer[holder]?.[items] as { id: number }[]);
      const first = { ...held[holder], [items]: uniqBy(all, ({ id }) => id) };
      return { ...held, cursor: incoming.cursor, [holder]: first } as Held;
    },
  };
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

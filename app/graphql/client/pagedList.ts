import type { FieldPolicy, Reference } from '@apollo/client';
import { uniqBy } from 'es-toolkit';

interface Cursor {
  page: number;
  lastId: number;
}

type Answer = { cursor: Cursor } & Record<string, unknown>;

/** A record of the cache, or one that search results hold themselves, where a post and a member may share an id. */
type Item = Reference | { id: number; typeSpecificProps?: { listItemType?: string } | null };

function identityOf(item: Item) {
  return '__ref' in item ? item.__ref : `${item.typeSpecificProps?.listItemType ?? 'post'}:${item.id}`;
}

function unique(items: readonly Item[]) {
  return uniqBy(items, identityOf);
}

/**
 * Keeps all pages of a list in one cached answer, whatever order they arrive in.
 *
 * - A first page (no cursor) starts the list anew.
 * - A further page is appended, unless the list has moved on from the place that it was asked for.
 * - A refresh (cursor `null`) puts the newest first page on top of the pages held, as long as the two still meet;
 *   a reader far down keeps the rows around them.
 */
export function pagedList(items: string, keys = ['type', 'id', 'filters', 'pageSize']): FieldPolicy<Answer> {
  return {
    keyArgs: ['input', keys],
    merge(held, incoming, { args }) {
      const cursor: Cursor | null | undefined = args?.input.cursor;
      if (!held || cursor === undefined) return incoming;
      const heldItems = held[items] as Item[];
      const newItems = incoming[items] as Item[];
      if (cursor === null) {
        const last = newItems.at(-1);
        const meeting = last ? heldItems.findIndex((item) => identityOf(item) === identityOf(last)) : -1;
        if (meeting < 0) return incoming;
        return {
          ...incoming,
          cursor: held.cursor,
          [items]: unique([...newItems, ...heldItems.slice(meeting + 1)]),
        };
      }
      if (cursor.page !== held.cursor.page || cursor.lastId !== held.cursor.lastId) return held;
      return { ...held, cursor: incoming.cursor, [items]: unique([...heldItems, ...newItems]) };
    },
  };
}

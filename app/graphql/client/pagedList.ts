import type { FieldPolicy, Reference } from '@apollo/client';

interface Cursor {
  page: number;
  lastId: number;
}

type Answer = { cursor: Cursor } & Record<string, unknown>;

function unique(items: readonly Reference[]) {
  const seen = new Set<string>();
  return items.filter(({ __ref }) => !seen.has(__ref) && seen.add(__ref));
}

/**
 * Keeps all pages of a list in one cached answer, whatever order they arrive in.
 *
 * - A first page (no cursor) starts the list anew.
 * - A further page is appended, unless the list has moved on from the place that it was asked for.
 * - A refresh (cursor `null`) puts the newest first page on top of the pages held, as long as the two still meet;
 *   a reader far down keeps the rows around them.
 */
export function pagedList(items: string): FieldPolicy<Answer> {
  return {
    keyArgs: ['input', ['type', 'id', 'filters', 'pageSize']],
    merge(held, incoming, { args }) {
      const cursor: Cursor | null | undefined = args?.input.cursor;
      if (!held || cursor === undefined) return incoming;
      const heldItems = held[items] as Reference[];
      const newItems = incoming[items] as Reference[];
      if (cursor === null) {
        const last = newItems.at(-1)?.__ref;
        const meeting = heldItems.findIndex(({ __ref }) => __ref === last);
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

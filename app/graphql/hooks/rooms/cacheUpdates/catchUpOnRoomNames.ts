import type { ApolloClient } from '@apollo/client';
import type { GetMyMenuQuery } from '__generated__/operations';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import type { MenuRecord } from 'app/graphql/hooks/menu/query/useMenu';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';

/** Refetches the rooms whose links have another name in the new menu, since lists of posts show their names too. */
export function catchUpOnRoomNames(client: ApolloClient, before: GetMyMenuQuery, after: GetMyMenuQuery) {
  const known = itemsOf(before);
  for (const [id, { value }] of Object.entries(itemsOf(after))) {
    const roomId = Number(/^l(\d+)$/.exec(id)?.[1]);
    const isRenamed = known[id] && known[id].value !== value;
    if (roomId && isRenamed) void refetchQuietly(client, { query: GET_ROOM, variables: { roomId } });
  }
}

const itemsOf = ({ getMyMenu }: GetMyMenuQuery) => (getMyMenu as MenuRecord | null)?.menuItems ?? {};

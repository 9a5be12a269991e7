import type { ApolloCache } from '@apollo/client';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { GET_MY_MENU } from './query/useMenu';

/** Replaces the cached menu with the one that a mutation returns. */
export function writeMenu(cache: ApolloCache, menu: unknown) {
  if (!menu) return;
  changeInOrder(cache, (latest) => latest.writeQuery({ query: GET_MY_MENU, data: { getMyMenu: menu } }));
}

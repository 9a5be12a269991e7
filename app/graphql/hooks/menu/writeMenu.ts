import type { ApolloCache } from '@apollo/client';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { GET_MY_MENU } from './query/useMenu';

/** Puts the whole menu that a change has answered in the place of the cached one. */
export function writeMenu(cache: ApolloCache, menu: unknown) {
  if (!menu) return;
  changeInOrder(cache, (latest) => latest.writeQuery({ query: GET_MY_MENU, data: { getMyMenu: menu } }));
}

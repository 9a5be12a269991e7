import type { ApolloCache } from '@apollo/client';
import { GET_MY_MENU } from './query/useMenu';

/** Puts the whole menu that a change has answered in the place of the cached one. */
export function writeMenu(cache: ApolloCache, menu: unknown) {
  if (menu) cache.writeQuery({ query: GET_MY_MENU, data: { getMyMenu: menu } });
}

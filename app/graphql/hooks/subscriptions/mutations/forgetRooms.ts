import type { ApolloCache } from '@apollo/client';
import type { SubscriptionType } from '__generated__/globalTypes';
import { changeInOrder } from 'app/graphql/client/orderedCache';

/** Rooms tell whether they and their folders are followed, too; those on screen are asked for anew. */
export function forgetRooms(cache: ApolloCache, type: SubscriptionType) {
  if (type !== 'rooms' && type !== 'folders') return;
  changeInOrder(cache, (latest) => latest.evict({ id: 'ROOT_QUERY', fieldName: 'getRoom' }));
}

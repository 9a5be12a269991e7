import type { ApolloCache } from '@apollo/client';
import type { SubscriptionType } from '__generated__/globalTypes';
import { changeInOrder } from 'app/graphql/client/orderedCache';

/**
 * Invalidates the follow state of a room, profile or search after a member's subscriptions have changed. Records on
 * screen are refetched at once, others when they are next shown.
 */
export function forgetFollowed(cache: ApolloCache, type: SubscriptionType, id: number) {
  changeInOrder(cache, (latest) => {
    if (type === 'members') latest.evict({ id: `User:${id}`, fieldName: 'subscribed' });
    else if (type === 'savedSearches') latest.evict({ id: `SavedSearch:${id}`, fieldName: 'subscribed' });
    else latest.evict({ id: 'ROOT_QUERY', fieldName: 'getRoom' });
  });
}

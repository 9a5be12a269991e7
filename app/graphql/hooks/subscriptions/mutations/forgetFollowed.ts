import type { ApolloCache } from '@apollo/client';
import type { SubscriptionType } from '__generated__/globalTypes';
import { changeInOrder } from 'app/graphql/client/orderedCache';

/**
 * Rooms, profiles and searches tell whether the member follows them, too. After a change in somebody's follows, what is
 * on screen of them is asked for anew, and the rest when it is next seen.
 */
export function forgetFollowed(cache: ApolloCache, type: SubscriptionType, id: number) {
  changeInOrder(cache, (latest) => {
    if (type === 'members') latest.evict({ id: `User:${id}`, fieldName: 'subscribed' });
    else if (type === 'savedSearches') latest.evict({ id: `SavedSearch:${id}`, fieldName: 'subscribed' });
    else latest.evict({ id: 'ROOT_QUERY', fieldName: 'getRoom' });
  });
}

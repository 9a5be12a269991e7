import type { ApolloCache } from '@apollo/client';
import { changeInOrder } from 'app/graphql/client/orderedCache';

/** Evicts all lists of the member's rooms after the member has joined one. */
export function forgetRoomLists(cache: ApolloCache) {
  forgetOwnRooms(cache);
  forgetHomefeed(cache);
}

export function forgetOwnRooms(cache: ApolloCache) {
  forgetLists(cache, 'getRooms');
  forgetProfileRooms(cache);
}

export function forgetProfileRooms(cache: ApolloCache) {
  forgetLists(cache, 'getRoomList');
}

/** Evicts the home feed after its rooms have changed. */
export function forgetHomefeed(cache: ApolloCache) {
  forgetLists(cache, 'getPostList', '"type":"home"');
}

/** Evicts all lists of a field, or those whose variables contain `input`. */
function forgetLists(cache: ApolloCache, field: string, input = '') {
  changeInOrder(cache, (latest) =>
    latest.modify({
      fields: {
        [field]: (list, { storeFieldName, DELETE }) => (storeFieldName.includes(input) ? DELETE : list),
      },
    }),
  );
}

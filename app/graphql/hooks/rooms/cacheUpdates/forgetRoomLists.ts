import type { ApolloCache } from '@apollo/client';
import { changeInOrder } from 'app/graphql/client/orderedCache';

/** The member belongs to more rooms than before: what lists them loads anew when it is next seen. */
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

/** Other rooms than before show in the home feed. */
export function forgetHomefeed(cache: ApolloCache) {
  forgetLists(cache, 'getPostList', '"type":"home"');
}

/** All lists of a kind, or those whose input says so. */
function forgetLists(cache: ApolloCache, field: string, input = '') {
  changeInOrder(cache, (latest) =>
    latest.modify({
      fields: {
        [field]: (list, { storeFieldName, DELETE }) => (storeFieldName.includes(input) ? DELETE : list),
      },
    }),
  );
}

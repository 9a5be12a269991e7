import type { ApolloCache } from '@apollo/client';

/** The member belongs to more rooms than before: what lists them loads anew when it is next seen. */
export function forgetRoomLists(cache: ApolloCache) {
  forgetOwnRooms(cache);
  forgetHomefeed(cache);
}

export function forgetOwnRooms(cache: ApolloCache) {
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'getRooms' });
  forgetProfileRooms(cache);
}

export function forgetProfileRooms(cache: ApolloCache) {
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'getRoomList' });
}

/** Other rooms than before show in the home feed. */
export function forgetHomefeed(cache: ApolloCache) {
  cache.modify({
    fields: {
      getPostList: (list, { storeFieldName, DELETE }) =>
        storeFieldName.includes('"type":"home"') ? DELETE : list,
    },
  });
}

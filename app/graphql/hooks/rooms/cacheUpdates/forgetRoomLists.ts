import type { ApolloCache } from '@apollo/client';

/** The member belongs to other rooms than before: lists of rooms and the home feed load anew when they are next seen. */
export function forgetRoomLists(cache: ApolloCache) {
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'getRooms' });
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'getRoomList' });
  forgetHomefeed(cache);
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

import type { ApolloClient } from '@apollo/client';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_ROOM } from './query/getRoom';

/** The variables with which a room's posts open. They must equal those of its list, so that both share one request. */
const roomPosts = (roomId: number) =>
  postListInput({
    type: PostListType.rooms,
    id: roomId,
    searchValue: '',
    showUnread: false,
    folderValue: 'all',
  });

/** The id of the prefetched room, until its page has used it. */
let newRoom = Number.NaN;

/** Whether the room was just prefetched, so that its page doesn't need to refetch it. Clears the flag. */
export function takePrefetchedRoom(roomId: number) {
  const isNew = newRoom === roomId;
  newRoom = Number.NaN;
  return isNew;
}

/**
 * Fetches a room and its posts together. Its page alone would fetch the posts only after the room, which may open
 * with a folder, although few do. If a request fails, the page sends it again and shows the error.
 */
export function prefetchRoom(client: ApolloClient, roomId: number) {
  const isKnown = client.readQuery({ query: GET_ROOM, variables: { roomId } });
  newRoom = isKnown ? Number.NaN : roomId;
  if (isKnown) return;
  const queries = [
    client.query({ query: GET_ROOM, variables: { roomId } }),
    client.query({ query: GET_POST_LIST, variables: { input: roomPosts(roomId) } }),
  ];
  for (const query of queries) query.catch(() => undefined);
}

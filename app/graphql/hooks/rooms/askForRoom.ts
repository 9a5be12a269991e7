import type { ApolloClient } from '@apollo/client';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_ROOM } from './query/getRoom';

/** The posts of a room as they open, word for word as their list asks for them. */
const roomPosts = (roomId: number) =>
  postListInput({
    type: PostListType.rooms,
    id: roomId,
    searchValue: '',
    showUnread: false,
    folderValue: 'all',
  });

/** The room that was asked for as the member went there, until its page has taken that up. */
let newRoom = Number.NaN;

/** Whether the page of a room can do without asking again for what has just come, or is on its way. */
export function takeNewRoom(roomId: number) {
  const isNew = newRoom === roomId;
  newRoom = Number.NaN;
  return isNew;
}

/**
 * Asks for a room that was not seen before together with its posts. The page would ask for the posts only once it knows
 * the room, since a room may open with one of its folders; few do. Should anything fail, the page asks again and tells.
 */
export function askForRoom(client: ApolloClient, roomId: number) {
  const isKnown = client.readQuery({ query: GET_ROOM, variables: { roomId } });
  newRoom = isKnown ? Number.NaN : roomId;
  if (isKnown) return;
  const queries = [
    client.query({ query: GET_ROOM, variables: { roomId } }),
    client.query({ query: GET_POST_LIST, variables: { input: roomPosts(roomId) } }),
  ];
  for (const query of queries) query.catch(() => undefined);
}

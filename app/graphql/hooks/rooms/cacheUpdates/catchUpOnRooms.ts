import type { ApolloClient } from '@apollo/client';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { isEqual } from 'es-toolkit';
import { forgetHomefeed, forgetOwnRooms } from './forgetRoomLists';

/** Somebody else may have added the member to a room or taken them out of one: what lists their rooms follows. */
export async function catchUpOnRooms(client: ApolloClient) {
  forgetOwnRooms(client.cache);
  const homefeedRoomIds = () => client.readQuery({ query: GET_USER })?.getMySettings.homefeedRoomIds;
  const before = homefeedRoomIds();
  await client.query({ query: GET_USER, fetchPolicy: 'network-only' });
  // A feed that is being read keeps its place, and brings in by itself what is new.
  if (!isEqual(before, homefeedRoomIds()) && !isHomefeedOnScreen(client)) forgetHomefeed(client.cache);
}

function isHomefeedOnScreen(client: ApolloClient) {
  return [...client.getObservableQueries()].some(
    ({ queryName, variables }) => queryName === 'GetPostList' && variables.input?.type === PostListType.home,
  );
}

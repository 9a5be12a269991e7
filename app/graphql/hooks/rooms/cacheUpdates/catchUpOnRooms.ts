import type { ApolloClient } from '@apollo/client';
import type {
  GetPostListQueryVariables,
  GetRoomQuery,
  GetRoomQueryVariables,
  OperationName,
} from '__generated__/operations';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { refreshList } from 'app/graphql/client/refreshList';
import { closeLostPosts } from 'app/graphql/hooks/posts/closeLostPosts';
import { GET_POST_LIST, PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { isEqual } from 'es-toolkit';
import { forgetHomefeed, forgetOwnRooms } from './forgetRoomLists';

/** Refetches the lists of the member's rooms after somebody else has added or removed the member. */
export async function catchUpOnRooms(client: ApolloClient) {
  forgetOwnRooms(client.cache);
  openClosedRooms(client);
  closeLostPosts(client);
  const homefeedRoomIds = () => client.readQuery({ query: GET_USER })?.getMySettings.homefeedRoomIds;
  const before = homefeedRoomIds();
  await refetchQuietly(client, { query: GET_USER });
  if (isEqual(before, homefeedRoomIds())) return;
  const shown = [...client.getObservableQueries()]
    .filter(({ queryName }) => queryName === ('GetPostList' satisfies OperationName))
    .map(({ variables }) => variables as GetPostListQueryVariables)
    .filter(({ input }) => input.type === PostListType.home);
  // A feed on screen is refreshed in place, so that the member keeps their position.
  for (const firstPage of shown) void refreshList(client, GET_POST_LIST, firstPage);
  if (shown.length === 0) forgetHomefeed(client.cache);
}

/** Refetches rooms that were unavailable, since the member may have been added to them. */
function openClosedRooms(client: ApolloClient) {
  const closed = [...client.getObservableQueries()].filter(
    (query) =>
      query.queryName === ('GetRoom' satisfies OperationName) &&
      !(query.getCurrentResult().data as GetRoomQuery | undefined)?.getRoom,
  );
  for (const { variables } of closed)
    void refetchQuietly(client, { query: GET_ROOM, variables: variables as GetRoomQueryVariables });
}

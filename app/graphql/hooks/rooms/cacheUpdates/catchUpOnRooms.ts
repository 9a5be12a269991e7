import type { ApolloClient } from '@apollo/client';
import type {
  GetPostListQueryVariables,
  GetPostQueryVariables,
  GetRoomQuery,
  GetRoomQueryVariables,
  OperationName,
} from '__generated__/operations';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { refreshList } from 'app/graphql/client/refreshList';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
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
  const shown = shownQueries(client, 'GetPostList')
    .map(({ variables }) => variables as GetPostListQueryVariables)
    .filter(({ input }) => input.type === PostListType.home);
  // A feed on screen is refreshed in place, so that the member keeps their position.
  for (const firstPage of shown) void refreshList(client, GET_POST_LIST, firstPage);
  if (shown.length === 0) forgetHomefeed(client.cache);
}

const shownQueries = (client: ApolloClient, name: OperationName) =>
  [...client.getObservableQueries()].filter(({ queryName }) => queryName === name);

/** Refetches the open posts, since the member may have been removed from their rooms. */
function closeLostPosts(client: ApolloClient) {
  for (const post of shownQueries(client, 'GetPost')) {
    const variables = post.variables as GetPostQueryVariables;
    void refetchQuietly(client, { query: GET_POST, variables }).then((data) => {
      // A quiet refetch hides that the server has rejected it, but the page has to know.
      if (!data) post.refetch().catch(() => undefined);
    });
  }
}

/** Refetches rooms that were unavailable, since the member may have been added to them. */
function openClosedRooms(client: ApolloClient) {
  const closed = shownQueries(client, 'GetRoom').filter(
    (query) => !(query.getCurrentResult().data as GetRoomQuery | undefined)?.getRoom,
  );
  for (const { variables } of closed)
    void refetchQuietly(client, { query: GET_ROOM, variables: variables as GetRoomQueryVariables });
}

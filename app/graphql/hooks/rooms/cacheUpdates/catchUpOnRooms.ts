import type { ApolloClient } from '@apollo/client';
import type {
  GetPostListQueryVariables,
  GetRoomQuery,
  GetRoomQueryVariables,
  OperationName,
} from '__generated__/operations';
import { refreshList } from 'app/graphql/client/refreshList';
import { renew } from 'app/graphql/client/renew';
import { GET_POST_LIST, PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { isEqual } from 'es-toolkit';
import { forgetHomefeed, forgetOwnRooms } from './forgetRoomLists';

/** Somebody else may have added the member to a room or taken them out of one: what lists their rooms follows. */
export async function catchUpOnRooms(client: ApolloClient) {
  forgetOwnRooms(client.cache);
  openClosedRooms(client);
  const homefeedRoomIds = () => client.readQuery({ query: GET_USER })?.getMySettings.homefeedRoomIds;
  const before = homefeedRoomIds();
  await renew(client, { query: GET_USER });
  if (isEqual(before, homefeedRoomIds())) return;
  const shown = [...client.getObservableQueries()]
    .filter(({ queryName }) => queryName === ('GetPostList' satisfies OperationName))
    .map(({ variables }) => variables as GetPostListQueryVariables)
    .filter(({ input }) => input.type === PostListType.home);
  // A feed that is being read keeps its place.
  for (const firstPage of shown) void refreshList(client, GET_POST_LIST, firstPage);
  if (shown.length === 0) forgetHomefeed(client.cache);
}

/** A private room or chat that says that it isn't available opens as soon as somebody adds the member to it. */
function openClosedRooms(client: ApolloClient) {
  const closed = [...client.getObservableQueries()].filter(
    (query) =>
      query.queryName === ('GetRoom' satisfies OperationName) &&
      !(query.getCurrentResult().data as GetRoomQuery | undefined)?.getRoom,
  );
  for (const { variables } of closed)
    void renew(client, { query: GET_ROOM, variables: variables as GetRoomQueryVariables });
}

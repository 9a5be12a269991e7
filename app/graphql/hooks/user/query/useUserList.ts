/*
 * Lists the members of a room with paging and a refresh. The hook reads pages through
 * usePagedQuery, while refresh fetches the loaded pages again outside the cache and writes them
 * back in a single step. Both must use the same first-page input, as it identifies the list in the
 * cache.
 */
import { type ApolloClient, gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { GetUserListQuery, GetUserListQueryVariables } from '__generated__/operations';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { toInteger } from 'app/_helpers/toInteger';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { RETRY_UNTIL_SUCCESS } from 'app/graphql/client/retryLink';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';
import { useCallback } from 'react';

const USER_LIST_PAGE_SIZE = 30;

export const GET_USER_LIST: TypedDocumentNode<GetUserListQuery, GetUserListQueryVariables> = gql`
  query GetUserList($input: GetListInput!) {
    getUserList(input: $input) {
      userList {
        id
        displayName
        avatarSrc
        email
        external
        isRoomAdmin
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

type List = GetUserListQuery['getUserList'];
type Input = GetUserListQueryVariables['input'];

interface UserListOptions {
  /** The room. */
  id: number | string;
  filters?: { searchValue?: string };
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** The members of a room, page by page. */
export function useUserList({ id, filters, fetchPolicy = 'cache-first' }: UserListOptions) {
  const client = useApolloClient();
  const roomId = toInteger(id);
  // An id that is not a number is sent as null.
  const firstPage = { id: Number.isNaN(roomId) ? null : roomId, filters, pageSize: USER_LIST_PAGE_SIZE };
  const { list, ...paging } = usePagedQuery(GET_USER_LIST, { input: firstPage }, fetchPolicy);
  // firstPage is a new object on each render. Reading it through the ref keeps it out of the
  // dependencies, so refresh keeps its identity and still uses the latest filters.
  const latestInput = useLatest(firstPage);
  const refresh = useCallback(() => reloadMembers(client, latestInput.current), [client, latestInput]);
  return { ...paging, userList: list?.userList, refresh };
}

/**
 * Refetches all loaded pages, since members can be added anywhere in the list, and then updates it at once. On a
 * server error the list stays as it is.
 */
async function reloadMembers(client: ApolloClient, input: Input) {
  const loaded = client.readQuery({ query: GET_USER_LIST, variables: { input } })?.getUserList.userList
    .length;
  const userList: List['userList'] = [];
  let cursor: List['cursor'] | undefined;
  // Runs at least once, even with nothing cached. With 60 members loaded and full pages of 30, it
  // stops after two requests, since 60 is not below 60.
  do {
    const page = await fetchUserPage(client, input, cursor);
    // Leaves before the write, so a failed page never produces a shortened list.
    if (!page) return;
    userList.push(...page.userList);
    cursor = page.cursor;
  } while (cursor.hasMore && userList.length < (loaded ?? 0));
  // Keeps the cursor of the last page fetched, so that paging can continue from there.
  const data = { getUserList: { __typename: 'UserList' as const, userList, cursor } };
  changeInOrder(client.cache, (cache) =>
    cache.writeQuery({ query: GET_USER_LIST, variables: { input }, data }),
  );
}

function fetchUserPage(client: ApolloClient, input: Input, before?: List['cursor']) {
  // Undefined for the first page. Otherwise just page and lastId are copied, which leaves out
  // hasMore and __typename from the reply.
  const cursor = before && { page: before.page, lastId: before.lastId };
  const variables = { input: { ...input, cursor } };
  // Bypassing the cache keeps single pages from changing the visible list before the reload is
  // complete.
  const question = {
    query: GET_USER_LIST,
    variables,
    fetchPolicy: 'no-cache',
    context: RETRY_UNTIL_SUCCESS,
  } as const;
  // A rejected request becomes undefined, which reloadMembers takes as the signal to stop.
  return client.query(question).then(
    ({ data }) => data?.getUserList,
    () => undefined,
  );
}

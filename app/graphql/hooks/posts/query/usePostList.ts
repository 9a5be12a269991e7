import { gql, NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetPostListQuery, GetPostListQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';
import { POST_LIST_FIELDS } from 'app/graphql/hooks/posts/fragments/postListFields';
import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { useCallback, useEffect, useRef } from 'react';

const POST_LIST_PAGE_SIZE = 30;

export enum PostListType {
  rooms = 'rooms',
  archived = 'archived',
  typeOverride = 'typeOverride',
  home = 'home',
  bookmarks = 'bookmarks',
  featuredPosts = 'featuredPosts',
  privatePosts = 'privatePosts',
  drafts = 'drafts',
  attendedEvents = 'attendedEvents',
  folders = 'folders',
  completedCourses = 'completedCourses',
}

export const GET_POST_LIST: TypedDocumentNode<GetPostListQuery, GetPostListQueryVariables> = gql`
  ${POST_LIST_FIELDS}
  query GetPostList($input: GetListInput!) {
    getPostList(input: $input) {
      homefeedHighlights
      unreadCount
      postList {
        ...postListFields
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

interface PostListOptions {
  type: PostListType;
  id?: string | number;
  searchValue?: string;
  showUnread?: boolean;
  folderValue?: string;
  /** Parameters of the URL that the server reads, too. */
  extraParams?: string;
}

/** The variables of a list. Leaving out a filter is not the same as an empty filter. */
export function postListInput({ type, id, extraParams = '', ...filters }: PostListOptions) {
  const parsedId = toInteger(id);
  return {
    type,
    id: Number.isNaN(parsedId) ? null : parsedId,
    filters: { ...filters, extraParams: new URLSearchParams(extraParams).toString() },
    pageSize: POST_LIST_PAGE_SIZE,
  };
}

/**
 * A post list of any type, page by page. `refetch` restarts the list, as pulling it down does. `refresh` adds new
 * posts and keeps the member's position.
 */
export function usePostList(options: PostListOptions, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const {
    list,
    networkStatus,
    refresh: refreshList,
    ...paging
  } = usePagedQuery(GET_POST_LIST, { input: postListInput(options) }, fetchPolicy);
  const { isRegistered, registerLoad } = useRegistry(options);

  const statusBefore = useRef(networkStatus);
  useEffect(() => {
    const isReady = networkStatus === NetworkStatus.ready;
    const hasLoaded = isReady && statusBefore.current !== NetworkStatus.ready;
    statusBefore.current = networkStatus;
    // The list may have been prefetched before this component mounted.
    if (hasLoaded || (isReady && !isRegistered)) registerLoad();
  }, [networkStatus, isRegistered, registerLoad]);

  const refresh = useCallback(async () => {
    if (await refreshList()) registerLoad();
  }, [refreshList, registerLoad]);

  return {
    ...paging,
    refresh,
    postList: list?.postList,
    unreadCount: list?.unreadCount,
    homefeedHighlights: list?.homefeedHighlights,
  };
}

/** Registers when the list was loaded (see `PostListRefetchContext`). */
function useRegistry({ type, id }: PostListOptions) {
  const lists = usePostListRefetchContext();
  const setShouldRefetchPostList = lists?.setShouldRefetchPostList;
  const key = getListKey(type, id);
  const registerLoad = useCallback(
    () => setShouldRefetchPostList?.([{ key, shouldRefetch: false }]),
    [key, setShouldRefetchPostList],
  );
  return { isRegistered: !lists || lists.getPostListRefetchStatus({ key }) !== undefined, registerLoad };
}

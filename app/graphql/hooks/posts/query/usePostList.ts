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
  /** Parameters of the page's address that the server reads too. */
  extraParams?: string;
}

/** What a list asks for; leaving a filter out is not the same as an empty one. */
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
 * Any list of posts, page by page; the cache holds all pages that were loaded. `refetch` starts the list anew, as
 * pulling it down does; `refresh` brings in what is new and leaves the reader where they are.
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
    // The app may have asked for the list before there was a screen for it.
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

/** The registry of lists, which has to know when this one was loaded. */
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

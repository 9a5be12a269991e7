import { gql, NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetPostListQuery, GetPostListQueryVariables } from '__generated__/operations';
import { POST_LIST_FIELDS } from 'app/graphql/hooks/posts/fragments/postListFields';
import { useCallback, useMemo } from 'react';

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
  const parsedId = Number.parseInt(String(id), 10);
  return {
    type,
    id: Number.isNaN(parsedId) ? null : parsedId,
    filters: { ...filters, extraParams: new URLSearchParams(extraParams).toString() },
    pageSize: POST_LIST_PAGE_SIZE,
  };
}

/** Any list of posts, page by page; the cache holds all pages that were loaded. */
export function usePostList(options: PostListOptions, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const key = JSON.stringify(postListInput(options));
  const input = useMemo(() => JSON.parse(key) as ReturnType<typeof postListInput>, [key]);
  const {
    loading,
    error,
    data,
    networkStatus,
    refetch,
    fetchMore: fetchPage,
    client,
  } = useQuery(GET_POST_LIST, {
    variables: { input },
    fetchPolicy,
  });
  const list = data?.getPostList;

  const fetchMore = useCallback(async () => {
    if (!list) return;
    const { page, lastId } = list.cursor;
    await fetchPage({ variables: { input: { ...input, cursor: { page, lastId } } } });
  }, [fetchPage, input, list]);

  /** Brings in what is new without taking away the pages that the member has scrolled through. */
  const refresh = useCallback(
    () =>
      client.query({
        query: GET_POST_LIST,
        variables: { input: { ...input, cursor: null } },
        fetchPolicy: 'network-only',
      }),
    [client, input],
  );

  return {
    loading,
    error,
    postList: list?.postList,
    unreadCount: list?.unreadCount,
    homefeedHighlights: list?.homefeedHighlights,
    hasMore: list?.cursor.hasMore,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    fetchMore,
    refetch,
    refresh,
  };
}

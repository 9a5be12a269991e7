import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetPostListQuery, GetPostListQueryVariables } from '__generated__/operations';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';
import { POST_LIST_FIELDS } from 'app/graphql/hooks/posts/fragments/postListFields';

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
  const { list, ...paging } = usePagedQuery(GET_POST_LIST, postListInput(options), fetchPolicy);
  return {
    ...paging,
    postList: list?.postList,
    unreadCount: list?.unreadCount,
    homefeedHighlights: list?.homefeedHighlights,
  };
}

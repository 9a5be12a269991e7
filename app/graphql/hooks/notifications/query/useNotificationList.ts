/*
 * Queries the member's notifications in pages of 30. The hook describes the first page by type and
 * filter and leaves loading and further pages to `usePagedQuery`, then unpacks the entries and the
 * unread flag from its `list`. The cursor is part of the query, as it tells where a page ended and
 * whether more follow.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetNotificationListQuery, GetNotificationListQueryVariables } from '__generated__/operations';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';
import { NOTIFICATION_LIST_FIELDS } from 'app/graphql/hooks/notifications/fragments/notificationListFields';

const NOTIFICATION_LIST_PAGE_SIZE = 30;

export enum NotificationListType {
  priority = 'priority',
}

export const GET_NOTIFICATION_LIST: TypedDocumentNode<
  GetNotificationListQuery,
  GetNotificationListQueryVariables
> = gql`
  ${NOTIFICATION_LIST_FIELDS}
  query GetNotificationList($input: GetListInput!) {
    getNotificationList(input: $input) {
      notificationList {
        ...notificationListFields
      }
      cursor {
        page
        lastId
        hasMore
      }
      hasUnread
    }
  }
`;

interface Options {
  type: NotificationListType;
  /** Hides read notifications. */
  showUnread: boolean;
}

/** The member's notifications, newest first, page by page. */
export function useNotificationList(
  { type, showUnread }: Options,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const firstPage = { type, filters: { showUnread }, pageSize: NOTIFICATION_LIST_PAGE_SIZE };
  const { list, ...paging } = usePagedQuery(GET_NOTIFICATION_LIST, { input: firstPage }, fetchPolicy);
  // Both values are undefined as long as there is no list, which differs from an empty list and
  // from `hasUnread` being false.
  return { ...paging, notificationList: list?.notificationList, hasUnread: list?.hasUnread };
}

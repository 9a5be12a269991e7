/*
 * Loads a room's tasks page by page, along with the progress of the room. `getRoomTaskDashboard`
 * starts a list for a filter string and `fetchMoreTasks` adds to it; the cursor between pages is
 * handled by `useLazyPagedQuery`. The posts are selected with the shared post details fragment.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetRoomTaskDashboardQuery, GetRoomTaskDashboardQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const GET_ROOM_TASK_DASHBOARD: TypedDocumentNode<
  GetRoomTaskDashboardQuery,
  GetRoomTaskDashboardQueryVariables
> = gql`
  ${POST_DETAILS_FIELDS}
  query GetRoomTaskDashboard($input: NewTaskDashboardInput!) {
    getRoomTaskDashboard(input: $input) {
      posts {
        ...postDetailsFields
      }
      progress {
        completedTasks
        totalTasks
        percent
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

type Dashboard = GetRoomTaskDashboardQuery['getRoomTaskDashboard'];

const NO_TASKS: Dashboard['posts'] = [];
/**
 * Progress is empty until the first response, so `totalTasks` is then undefined and not 0.
 */
const NO_PROGRESS: Partial<Dashboard['progress']> = {};

interface Options {
  roomId: number | string;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** A room's tasks, and how many of them are done. */
export function useRoomTaskDashboard({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const { list, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_ROOM_TASK_DASHBOARD,
    fetchPolicy,
  );
  // The filter string is a query string such as "assigned_to=2", whose values must already be
  // percent-encoded. An empty one asks for all tasks.
  const getRoomTaskDashboard = useCallback(
    (filterString: string) => getFirstPage({ input: { roomId: toInteger(roomId), filterString } }),
    [getFirstPage, roomId],
  );
  // Rejects if no first page has been loaded.
  const fetchMoreTasks = useCallback(
    (filterString: string) => getNextPage({ input: { roomId: toInteger(roomId), filterString } }),
    [getNextPage, roomId],
  );
  // The `data` object is new on each render, but the posts and progress in it keep their
  // references. Effects should depend on those two and not on `data`.
  return {
    ...pages,
    data: { posts: list?.posts ?? NO_TASKS, progress: list?.progress ?? NO_PROGRESS },
    getRoomTaskDashboard,
    fetchMoreTasks,
  };
}

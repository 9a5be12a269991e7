/*
 * Runs the three list hooks and uses the toggle to choose whose query, load and loadMore reach
 * useDashboard. The chosen query's data is returned next to the dashboard, so both belong to the
 * same list.
 */
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import {
  useMyTeamUsers,
  useTasksAssignedToMe,
  useTasksCreatedByMe,
} from 'app/graphql/hooks/dashboards/query';
import { TaskToggleType } from './types';

interface Shown {
  taskToggleType: TaskToggleType;
  filterString: string;
}

/** The selected list. The others aren't fetched until they are selected. */
export function useDashboardByToggleType({ taskToggleType, filterString }: Shown) {
  // React needs the same hooks in the same order on each render, so all three run unconditionally
  // and the choice is made among their results.
  const mine = useTasksAssignedToMe();
  const team = useMyTeamUsers();
  const created = useTasksCreatedByMe();
  const picked = {
    [TaskToggleType.assignedToMe]: {
      query: mine,
      load: mine.getTasksAssignedToMe,
      loadMore: mine.fetchMoreTasks,
    },
    [TaskToggleType.myTeam]: { query: team, load: team.getMyTeamUsers, loadMore: team.fetchMoreUsers },
    [TaskToggleType.createdByMe]: {
      query: created,
      load: created.getTasksCreatedByMe,
      loadMore: created.fetchMoreTasks,
    },
  }[taskToggleType];
  return { dashboard: useDashboard({ ...picked, filter: filterString }), data: picked.query.data };
}

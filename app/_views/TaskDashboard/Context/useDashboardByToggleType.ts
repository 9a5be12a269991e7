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
  const mine = useTasksAssignedToMe();
  const team = useMyTeamUsers();
  const created = useTasksCreatedByMe();
  const picked = {
    [TaskToggleType.assignedToMe]: {
      query: mine,
      ask: mine.getTasksAssignedToMe,
      askForMore: mine.fetchMoreTasks,
    },
    [TaskToggleType.myTeam]: { query: team, ask: team.getMyTeamUsers, askForMore: team.fetchMoreUsers },
    [TaskToggleType.createdByMe]: {
      query: created,
      ask: created.getTasksCreatedByMe,
      askForMore: created.fetchMoreTasks,
    },
  }[taskToggleType];
  return { dashboard: useDashboard({ ...picked, filter: filterString }), data: picked.query.data };
}

import { SortTypeMap, type TaskDashboardState, TaskToggleType } from './types';

const TEAM_FILTER = { type_of_member: 'both', completeness: 'all', sort: 'due_date_asc', debug: '1' };

/**
 * Returns the filters as the query string that the server expects. Team members are filtered by profile fields, tasks
 * by status and priority.
 */
export function filterStringOf({
  taskToggleType,
  status,
  priority,
  sort,
  searchValue,
  searchValues,
}: TaskDashboardState) {
  const filter =
    taskToggleType === TaskToggleType.myTeam
      ? { ...TEAM_FILTER, ...searchValues }
      : {
          ...(status !== 'all' && { completeness: status }),
          ...(priority !== 'all' && { priority }),
          sort: SortTypeMap[sort],
        };
  return new URLSearchParams({ ...filter, ...(searchValue && { q: searchValue }) }).toString();
}

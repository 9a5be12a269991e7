/*
 * Describes the filters of the task dashboard: the state, its starting values, the actions that
 * change it and the options on offer. The selects put the option values into the state, and
 * `filterStringOf` turns the state into the query for the server. An option value therefore has to
 * suit both.
 */
import type { SearchValues } from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/Context/types';
import type { ProfileFieldOption } from 'app/_helpers/hooks/useProfileFields';

/** The lists of the page. */
export enum TaskToggleType {
  assignedToMe = 'assignedToMe',
  myTeam = 'myTeam',
  createdByMe = 'createdByMe',
}

/**
 * A new order needs an entry in SortTypeMap, which translates it for the server, and one in
 * SortOptions to be offered.
 */
export enum TaskSortType {
  dueDateAsc = 'dueDateAsc',
  dueDateDesc = 'dueDateDesc',
  recentAsc = 'recentAsc',
  recentDesc = 'recentDesc',
}

/** The sort orders as the server names them. */
export const SortTypeMap = {
  [TaskSortType.dueDateAsc]: 'due_date_asc',
  [TaskSortType.dueDateDesc]: 'due_date_desc',
  [TaskSortType.recentAsc]: 'creation_date_asc',
  [TaskSortType.recentDesc]: 'creation_date_desc',
};

/**
 * `all` is not sent: `filterStringOf` leaves the filter out. The other values are sent unchanged,
 * so `completed` becomes `completeness=completed`.
 */
export const StatusOptions = [
  { label: 'All', value: 'all' },
  { label: 'Incomplete', value: 'incomplete' },
  { label: 'Completed', value: 'completed' },
];

/**
 * The capitals matter, as the value goes into the query as it is: `High` becomes `priority=High`.
 */
export const PriorityOptions = [
  { label: 'All', value: 'all' },
  { label: 'High', value: 'High' },
  { label: 'Medium', value: 'Medium' },
  { label: 'Low', value: 'Low' },
];

export const SortOptions = [
  { label: 'Due date (earliest to latest)', value: TaskSortType.dueDateAsc },
  { label: 'Due date (latest to earliest)', value: TaskSortType.dueDateDesc },
  { label: 'Recent activity (earliest to latest)', value: TaskSortType.recentAsc },
  { label: 'Recent activity (latest to earliest)', value: TaskSortType.recentDesc },
];

export interface TaskDashboardState {
  taskToggleType: TaskToggleType;
  status: string;
  priority: string;
  sort: TaskSortType;
  searchValue: string;
  /**
   * Only counted for display in Filters; the query is built from `searchValues`.
   */
  selectedFields: readonly ProfileFieldOption[];
  searchValues: SearchValues;
}

/**
 * For these values, `filterStringOf` returns `completeness=incomplete&sort=due_date_asc`, since
 * `all` and an empty search are left out.
 */
export const DEFAULT_INITIAL_STATE: TaskDashboardState = {
  taskToggleType: TaskToggleType.assignedToMe,
  status: 'incomplete',
  priority: 'all',
  sort: TaskSortType.dueDateAsc,
  searchValue: '',
  selectedFields: [],
  searchValues: {},
};

/**
 * The first value is 0, which is falsy, so a type must not be tested by its truthiness.
 */
export enum TaskDashboardActionType {
  setTaskType = 0,
  setStatus = 1,
  setPriority = 2,
  setSort = 3,
  setSearchValue = 4,
  onUpdateFields = 5,
  onSearchValuesChange = 6,
}

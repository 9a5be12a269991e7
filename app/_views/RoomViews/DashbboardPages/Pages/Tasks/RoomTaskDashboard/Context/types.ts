export enum RoomTaskToggleType {
  /** Tasks assigned to the signed-in member. */
  mine = 'mine',
  all = 'all',
}

export enum RoomTaskSortType {
  recent = 'recent',
  desc = 'desc',
  asc = 'asc',
}

/** The sort orders as the server's search names them. */
export const SortTypeMap = {
  [RoomTaskSortType.recent]: 'last_comment_timestamp_dt:desc',
  [RoomTaskSortType.desc]: 'due_date:desc',
  [RoomTaskSortType.asc]: 'due_date:asc',
};

/** The filters of the page. Their options come from the server, and "all" means no filter. */
export interface RoomTaskDashboardState {
  taskToggleType: `${RoomTaskToggleType}`;
  status: string;
  priority: string;
  folder: string;
  sort: string;
  searchValue: string;
}

export const DEFAULT_INITIAL_STATE: RoomTaskDashboardState = {
  taskToggleType: RoomTaskToggleType.mine,
  status: 'not started||in progress',
  priority: 'all',
  folder: 'all',
  sort: SortTypeMap[RoomTaskSortType.asc],
  searchValue: '',
};

export enum RoomTaskDashboardActionType {
  setTaskType = 0,
  setStatus = 1,
  setPriority = 2,
  setFolder = 3,
  setSort = 4,
  setSearchValue = 5,
}

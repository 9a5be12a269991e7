export enum RoomTaskToggleType {
  /** Assigned to the member. */
  mine = 'mine',
  all = 'all',
}

export enum RoomTaskSortType {
  recent = 'recent',
  desc = 'desc',
  asc = 'asc',
}

/** As the search names them. */
export const SortTypeMap = {
  [RoomTaskSortType.recent]: 'last_comment_timestamp_dt:desc',
  [RoomTaskSortType.desc]: 'due_date:desc',
  [RoomTaskSortType.asc]: 'due_date:asc',
};

/** The filters hold values that the server offers; "all" restricts nothing. */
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

/**
 * The filters of the member's training page, their starting values and the actions that change
 * them. The status values are also what the query's filter string contains.
 */
export enum MyTrainingStatusType {
  all = 'all',
  incomplete = 'incomplete',
  complete = 'complete',
}

export interface MyTrainingState {
  statusType: `${MyTrainingStatusType}`;
  searchValue: string;
}

export const DEFAULT_INITIAL_STATE: MyTrainingState = {
  statusType: MyTrainingStatusType.all,
  searchValue: '',
};

export enum MyTrainingActionType {
  setStatusType = 0,
  setSearchValue = 1,
}

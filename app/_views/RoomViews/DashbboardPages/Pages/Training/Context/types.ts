/*
 * Describes the learner filters, the values they start with and the actions that change them.
 */
import type { SearchValues } from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/Context/types';
import type { ProfileFieldOption } from 'app/_helpers/hooks/useProfileFields';

export enum TrainingFilterType {
  all = 'all',
  incomplete = 'incomplete',
  complete = 'complete',
}

/** The values that the server expects. An empty one means no filter. */
export const FilterTypeMap = {
  [TrainingFilterType.all]: '',
  [TrainingFilterType.incomplete]: 'incomplete',
  [TrainingFilterType.complete]: 'complete',
};

export interface TrainingState {
  searchValue: string;
  /**
   * Accepts the plain strings 'all', 'incomplete' and 'complete' as well as the enum's members.
   */
  filterType: `${TrainingFilterType}`;
  /**
   * The provider builds its filter string from searchValues, not from these. The learner filters
   * use them for their count.
   */
  selectedFields: readonly ProfileFieldOption[];
  searchValues: SearchValues;
}

export const DEFAULT_INITIAL_STATE: TrainingState = {
  searchValue: '',
  filterType: TrainingFilterType.all,
  selectedFields: [],
  searchValues: {},
};

export enum TrainingActionType {
  updateSearchValue = 0,
  setFilterType = 1,
  onUpdateFields = 2,
  onUpdateSearchValues = 3,
}

/*
 * Describes the state of the training dashboard, its starting values and the actions that change
 * it.
 */
import type { SearchValues } from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/Context/types';
import type { ProfileFieldOption } from 'app/_helpers/hooks/useProfileFields';
import { TrainingDashboardType } from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';

/**
 * A subset of the query's types, so the selected view can be passed to the query directly. The
 * member's own training is left out, as it has its own page.
 */
export const TrainingDashboardViewType = {
  courses: TrainingDashboardType.courses,
  learners: TrainingDashboardType.learners,
} as const;
export type TrainingDashboardViewType =
  (typeof TrainingDashboardViewType)[keyof typeof TrainingDashboardViewType];

export enum TrainingDashboardStatusType {
  all = 'all',
  incomplete = 'incomplete',
  complete = 'complete',
}

export interface TrainingDashboardState {
  viewType: TrainingDashboardViewType;
  /**
   * The template type also accepts the plain strings, such as 'complete', where the enum type
   * alone would demand its members.
   */
  statusType: `${TrainingDashboardStatusType}`;
  searchValue: string;
  selectedFields: readonly ProfileFieldOption[];
  searchValues: SearchValues;
}

export const DEFAULT_INITIAL_STATE: TrainingDashboardState = {
  viewType: TrainingDashboardViewType.courses,
  statusType: TrainingDashboardStatusType.all,
  searchValue: '',
  selectedFields: [],
  searchValues: {},
};

/**
 * The numbers just link an action to its entry in the reducer's map.
 */
export enum TrainingDashboardActionType {
  setViewType = 0,
  setStatusType = 1,
  setSearchValue = 2,
  setFields = 3,
  setFieldSearchValues = 4,
}

/*
 * Defines what the training dashboard's provider shares and the hook through which its components
 * read it. The value is the reducer's state, flattened, plus the selected rows, the totals and the
 * setters.
 */
import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { Dashboards } from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { createContext, useContext } from 'react';
import type { TrainingDashboardState } from './types';

export interface TrainingDashboardContextValue extends TrainingDashboardState {
  dashboard: Dashboard;
  /** The rows of the selected view. The other array is empty. */
  courses: Dashboards['courses']['items'];
  learners: Dashboards['learners']['items'];
  /** Undefined until it has loaded. */
  progress?: Dashboards['courses']['progress'];
  onSetView: (view: TrainingDashboardState['viewType']) => void;
  onSetStatus: (status: TrainingDashboardState['statusType']) => void;
  onKeywordChange: (text: string) => void;
  onFieldsChange: (fields: TrainingDashboardState['selectedFields']) => void;
  onSearchValuesChange: (values: TrainingDashboardState['searchValues']) => void;
}

/**
 * The null default marks a missing provider, which the hook below turns into an error.
 */
export const TrainingDashboardContext = createContext<TrainingDashboardContextValue | null>(null);

export function useTrainingDashboardContext() {
  const value = useContext(TrainingDashboardContext);
  // Throwing here spares the callers a null check and makes a component outside the provider fail
  // at once.
  if (!value) throw new Error('useTrainingDashboardContext needs the TrainingDashboardContextProvider');
  return value;
}

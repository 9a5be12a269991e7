import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { Dashboards } from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { createContext, useContext } from 'react';
import type { TrainingState } from './types';

export interface TrainingContextValue extends Omit<TrainingState, 'filterType'> {
  roomId: string;
  dashboard: Dashboard;
  learners: Dashboards['room']['items'];
  /** Of the whole room, whatever the list is filtered by; left out until it's known. */
  progress?: Dashboards['room']['progress'];
  onSetType: (type: TrainingState['filterType']) => void;
  onKeywordChange: (text: string) => void;
  onFieldsChange: (fields: TrainingState['selectedFields']) => void;
  onSearchValuesChange: (values: TrainingState['searchValues']) => void;
}

export const TrainingContext = createContext<TrainingContextValue | null>(null);

export function useTrainingContext() {
  const value = useContext(TrainingContext);
  if (!value) throw new Error('Only a room’s training page and its dialogs have its context.');
  return value;
}

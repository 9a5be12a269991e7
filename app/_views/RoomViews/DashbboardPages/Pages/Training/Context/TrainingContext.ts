/*
 * Defines what the course page's provider shares with its components: the learners, the room's
 * progress, the filters and their setters. Components read it through the hook, which throws
 * outside the provider.
 */
import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { Dashboards } from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { createContext, useContext } from 'react';
import type { TrainingState } from './types';

/**
 * The filter type is left out, so components can set it with onSetType but can't read it through
 * this type.
 */
export interface TrainingContextValue extends Omit<TrainingState, 'filterType'> {
  roomId: string;
  dashboard: Dashboard;
  learners: Dashboards['room']['items'];
  /** The progress of the whole room, regardless of the list's filters. Undefined until it has loaded. */
  progress?: Dashboards['room']['progress'];
  onSetType: (type: TrainingState['filterType']) => void;
  onKeywordChange: (text: string) => void;
  onFieldsChange: (fields: TrainingState['selectedFields']) => void;
  onSearchValuesChange: (values: TrainingState['searchValues']) => void;
}

/**
 * Null by default, which is how the hook notices a missing provider.
 */
export const TrainingContext = createContext<TrainingContextValue | null>(null);

export function useTrainingContext() {
  const value = useContext(TrainingContext);
  if (!value) throw new Error('useTrainingContext needs the TrainingContextProvider');
  return value;
}

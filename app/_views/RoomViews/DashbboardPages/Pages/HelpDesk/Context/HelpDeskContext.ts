/*
 * Defines the context through which the help desk's sections read the figures, the loading state
 * and the selected period.
 */
import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { HelpDeskDashboardData } from 'app/graphql/hooks/dashboards/query/useHelpDeskDashboard';
import { createContext, useContext } from 'react';
import type { DaysBackType } from './types';

/**
 * Required means that the provider must fill in every figure, so sections needn't check for
 * undefined lists.
 */
interface HelpDeskContextValue extends Required<HelpDeskDashboardData> {
  dashboard: Dashboard;
  daysBackStateType: DaysBackType;
  onSetDaysBack: (daysBack: DaysBackType) => void;
}

export const HelpDeskContext = createContext<HelpDeskContextValue | null>(null);

export function useHelpDeskContext() {
  const value = useContext(HelpDeskContext);
  // Fails at once outside the provider, where the default is null.
  if (!value) throw new Error('useHelpDeskContext needs the HelpDeskContextProvider');
  return value;
}

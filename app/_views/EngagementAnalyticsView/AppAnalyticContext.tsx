/*
 * Requests the app's analytics report and shares it, with the chosen period, among the components
 * below the provider. Setting another period renders the provider again, which passes the new
 * period to the query.
 */
import { AnalyticsReportType } from '__generated__/globalTypes';
import { useAppAnalytics } from 'app/graphql/hooks/analytics';
import { createContext, type ReactNode, useContext, useState } from 'react';

interface AppAnalyticsContextValue extends ReturnType<typeof useAppAnalytics> {
  reportType: AnalyticsReportType;
  setReportType: (type: AnalyticsReportType) => void;
}

/**
 * Null marks the absence of a provider, which the hook below turns into an error.
 */
const AppAnalyticsContext = createContext<AppAnalyticsContextValue | null>(null);

export function useAppAnalyticsContext() {
  const value = useContext(AppAnalyticsContext);
  if (!value) throw new Error('useAppAnalyticsContext needs the AppAnalyticsContextProvider');
  return value;
}

export function AppAnalyticsContextProvider({ children }: { children: ReactNode }) {
  // Starts with the week, and the choice is lost when the provider unmounts.
  const [reportType, setReportType] = useState<AnalyticsReportType>(AnalyticsReportType.week);
  const report = useAppAnalytics({ reportType });
  return (
    <AppAnalyticsContext value={{ ...report, reportType, setReportType }}>{children}</AppAnalyticsContext>
  );
}

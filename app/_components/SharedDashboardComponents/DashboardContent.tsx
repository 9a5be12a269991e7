import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import type { ReactNode } from 'react';
import type { Dashboard } from './useDashboard';

interface DashboardContentProps {
  dashboard: Pick<Dashboard, 'error' | 'isKnown' | 'retry'>;
  children: ReactNode;
}

/** Figures once they are known; until then the loader, or why they can't be had. A failure never reads as a zero. */
export function DashboardContent({ dashboard: { isKnown, error, retry }, children }: DashboardContentProps) {
  if (isKnown) return children;
  return error ? <FailedLoad error={error} onRetry={retry} /> : <Loader isRelative size={80} />;
}

import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { useModalState } from 'app/_components/Modals/useModal';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { mutationsSettled } from 'app/graphql/client/pendingMutations';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import type { ReactNode } from 'react';
import type { Dashboard } from './useDashboard';

interface DashboardContentProps {
  dashboard: Pick<Dashboard, 'error' | 'isKnown' | 'retry'> & Partial<Pick<Dashboard, 'update'>>;
  children: ReactNode;
}

/**
 * Shows figures once they have loaded. Until then shows a loader or the error, so that an error is never read as
 * zero.
 */
export function DashboardContent({ dashboard, children }: DashboardContentProps) {
  const { isKnown, error, retry, update } = dashboard;
  // Refetches when a dialog closes, since a task may have been completed in it.
  const { isOpen } = useModalState();
  const wasOpen = usePrevious(isOpen) ?? false;
  useRefreshOn(() => mutationsSettled().then(update), [wasOpen && !isOpen]);
  if (isKnown) return children;
  return error ? <FailedLoad error={error} onRetry={retry} /> : <Loader isRelative size={80} />;
}

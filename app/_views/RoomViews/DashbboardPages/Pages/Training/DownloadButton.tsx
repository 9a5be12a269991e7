import { ReportButton } from 'app/_components/SharedDashboardComponents/ReportButton';
import { useTrainingDashboardReport } from 'app/graphql/hooks/dashboards/query/useTrainingDashboardReport';
import { useTrainingContext } from './Context';

/** Requests a report on all learners, regardless of the list's filters. */
export function DownloadButton() {
  const { getReport } = useTrainingDashboardReport({ roomId: useTrainingContext().roomId });
  return <ReportButton getReport={(email) => getReport({ email })} />;
}

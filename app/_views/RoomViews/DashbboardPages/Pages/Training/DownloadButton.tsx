import { ReportButton } from 'app/_components/SharedDashboardComponents/ReportButton';
import { useTrainingDashboardReport } from 'app/graphql/hooks/dashboards/query/useTrainingDashboardReport';
import { useTrainingContext } from './Context';

/** Reports on every learner, whatever the list is filtered by. */
export function DownloadButton() {
  const { getReport } = useTrainingDashboardReport({ roomId: useTrainingContext().roomId });
  return <ReportButton getReport={(email) => getReport({ email })} />;
}

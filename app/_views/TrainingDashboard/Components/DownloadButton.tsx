import { ReportButton } from 'app/_components/SharedDashboardComponents/ReportButton';
import { useTrainingDashboardReport } from 'app/graphql/hooks/dashboards/query/useTrainingDashboardReport';

/** Reports on everybody, whatever the page is filtered by. */
export function DownloadButton() {
  const { getReport } = useTrainingDashboardReport({});
  return <ReportButton getReport={(email) => getReport({ email })} />;
}

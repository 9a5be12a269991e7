import { ReportButton } from 'app/_components/SharedDashboardComponents/ReportButton';
import { useTrainingDashboardReport } from 'app/graphql/hooks/dashboards/query/useTrainingDashboardReport';

/** Requests a report on all learners, regardless of the page's filters. */
export function DownloadButton() {
  const { getReport } = useTrainingDashboardReport({});
  return <ReportButton getReport={(email) => getReport({ email })} />;
}

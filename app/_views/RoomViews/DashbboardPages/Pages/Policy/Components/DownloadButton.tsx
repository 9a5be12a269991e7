import { ReportButton } from 'app/_components/SharedDashboardComponents/ReportButton';
import { usePolicyDashboardReport } from 'app/graphql/hooks/dashboards/query/usePolicyDashboardReport';
import { usePolicyDashboardContext } from '../Context';

/** Requests a report on the members that match the list's filters. */
export function DownloadButton() {
  const { roomId, searchValue, completeness } = usePolicyDashboardContext();
  const { getReport } = usePolicyDashboardReport({ roomId });
  return <ReportButton getReport={(email) => getReport({ email, searchValue, completeness })} />;
}

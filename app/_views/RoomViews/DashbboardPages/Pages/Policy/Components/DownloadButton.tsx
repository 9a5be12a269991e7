/*
 * Offers a report on the room's members, with the filters that are currently set in the policy
 * context.
 */
import { ReportButton } from 'app/_components/SharedDashboardComponents/ReportButton';
import { usePolicyDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Policy/Context';
import { usePolicyDashboardReport } from 'app/graphql/hooks/dashboards/query/usePolicyDashboardReport';

/** Requests a report on the members that match the list's filters. */
export function DownloadButton() {
  const { roomId, searchValue, completeness } = usePolicyDashboardContext();
  // The button supplies the email address; the filters are added from the current render.
  const { getReport } = usePolicyDashboardReport({ roomId });
  return <ReportButton getReport={(email) => getReport({ email, searchValue, completeness })} />;
}

import { OverallProgress } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { usePolicyDashboardContext } from '../Context';

/** How many of the policies everybody has accepted. */
export function ProgressBar() {
  const { progress } = usePolicyDashboardContext();
  return (
    <OverallProgress
      completed={progress?.totalCompleted}
      total={progress?.policyCount}
      labelId="policies_accepted_by_all"
    />
  );
}

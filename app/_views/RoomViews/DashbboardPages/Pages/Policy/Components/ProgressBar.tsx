/*
 * Hands the room's policy progress from the context to the shared bar.
 */
import { usePolicyDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Policy/Context';
import { OverallProgress } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';

/** The number of policies that all members have accepted. */
export function ProgressBar() {
  // Progress is undefined until it has loaded, and OverallProgress treats an undefined total as
  // not yet known.
  const { progress } = usePolicyDashboardContext();
  return (
    <OverallProgress
      completed={progress?.totalCompleted}
      total={progress?.policyCount}
      labelId="policies_accepted_by_all"
    />
  );
}

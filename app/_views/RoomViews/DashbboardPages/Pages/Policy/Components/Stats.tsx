/*
 * Shows how many policies and members the room has. Both counts are undefined until the progress
 * has loaded.
 */
import { usePolicyDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Policy/Context';
import { Figures } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';

export function Stats() {
  const { progress } = usePolicyDashboardContext();
  return (
    <Figures labelId="stats" counts={{ policies: progress?.policyCount, members: progress?.userCount }} />
  );
}

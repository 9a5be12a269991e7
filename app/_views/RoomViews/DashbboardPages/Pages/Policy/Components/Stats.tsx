import { Figures } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { usePolicyDashboardContext } from '../Context';

export function Stats() {
  const { progress } = usePolicyDashboardContext();
  return (
    <Figures labelId="stats" counts={{ policies: progress?.policyCount, members: progress?.userCount }} />
  );
}

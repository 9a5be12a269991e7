import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import {
  OverviewStat,
  OverviewStatType,
  Section,
  StyledLabel,
} from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { usePolicyDashboardContext } from '../Context';

export function Stats() {
  const { progress } = usePolicyDashboardContext();
  return (
    <Section>
      <StyledLabel id="stats" />
      <OverviewStats>
        <OverviewStat type={OverviewStatType.policies} count={progress?.policyCount} />
        <OverviewStat type={OverviewStatType.members} count={progress?.userCount} />
      </OverviewStats>
    </Section>
  );
}

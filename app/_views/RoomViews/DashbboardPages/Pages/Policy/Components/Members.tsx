import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { usePolicyDashboardContext } from '../Context';
import { Member } from './Member';

export function Members() {
  const { dashboard, users } = usePolicyDashboardContext();
  return (
    <Section>
      <DashboardList dashboard={dashboard} items={users} moreLabelId="load_more_members">
        {(member) => <Member member={member} />}
      </DashboardList>
    </Section>
  );
}

/*
 * Renders the members of the policy page. The users and the dashboard both come from the context,
 * so the filters held there decide who appears here.
 */
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { usePolicyDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Policy/Context';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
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

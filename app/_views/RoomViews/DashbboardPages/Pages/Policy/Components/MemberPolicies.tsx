import { DashboardContent } from 'app/_components/SharedDashboardComponents/DashboardContent';
import { Lessons } from 'app/_components/SharedDashboardComponents/Lessons';
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useUserPolicies } from 'app/graphql/hooks/dashboards/query/useUserPolicies';
import { usePolicyDashboardContext } from '../Context';

/** The policies that a member has accepted. Fetched when the member's row is expanded. */
export function MemberPolicies({ userId }: { userId: number }) {
  const { roomId } = usePolicyDashboardContext();
  const query = useUserPolicies({ roomId, fetchPolicy: 'cache-and-network' });
  const dashboard = useDashboard({ query, filter: { userId }, ask: query.getUserPolicies, roomId });
  return (
    <DashboardContent dashboard={dashboard}>
      <Lessons lessons={query.data} />
    </DashboardContent>
  );
}

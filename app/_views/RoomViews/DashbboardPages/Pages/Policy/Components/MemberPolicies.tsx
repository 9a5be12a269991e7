/*
 * Lists one member's policies in the current room, with a query and dashboard separate from the
 * page's own list. The room comes from the page's context, so this must be rendered below its
 * provider.
 */
import { DashboardContent } from 'app/_components/SharedDashboardComponents/DashboardContent';
import { Lessons } from 'app/_components/SharedDashboardComponents/Lessons';
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { usePolicyDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Policy/Context';
import { useUserPolicies } from 'app/graphql/hooks/dashboards/query/useUserPolicies';

/** The policies that a member has accepted. Fetched when the member's row is expanded. */
export function MemberPolicies({ userId }: { userId: number }) {
  const { roomId } = usePolicyDashboardContext();
  const query = useUserPolicies({ roomId, fetchPolicy: 'cache-and-network' });
  // The filter holds just the user, so the page's completeness and search choices don't narrow
  // this list.
  const dashboard = useDashboard({ query, filter: { userId }, load: query.getUserPolicies, roomId });
  return (
    <DashboardContent dashboard={dashboard}>
      <Lessons lessons={query.data} />
    </DashboardContent>
  );
}

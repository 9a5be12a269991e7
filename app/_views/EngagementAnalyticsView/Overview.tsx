/*
 * Shows the report's three user totals.
 */
import { Figures } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAppAnalyticsContext } from './AppAnalyticContext';

export function Overview() {
  const { activeUsersCount, loggedInUsersCount, contentCreatorsCount } = useAppAnalyticsContext().data;
  // Turns null into undefined but keeps 0, which is a real count.
  const counts = {
    activeUsers: activeUsersCount ?? undefined,
    loggedInUsers: loggedInUsersCount ?? undefined,
    contentCreators: contentCreatorsCount ?? undefined,
  };
  return <Figures labelId="overview" counts={counts} />;
}

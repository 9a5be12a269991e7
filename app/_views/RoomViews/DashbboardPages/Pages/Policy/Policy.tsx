import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { RoomPage } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/RoomPage';
import { Filters, Members, ProgressBar, Stats } from './Components';
import { withPolicyDashboardContextProvider } from './Context';

/** Shows who has accepted the policies of a room. */
export const Policy = withPolicyDashboardContextProvider(() => (
  <RoomPage type={DashboardPageType.policy} titleId="policy">
    <Stats />
    <ProgressBar />
    <Filters />
    <Members />
  </RoomPage>
));

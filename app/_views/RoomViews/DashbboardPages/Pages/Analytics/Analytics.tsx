import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { RoomPage } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/RoomPage';
import { AnalyticsStructure } from './AnalyticsStructure';
import { withAnalyticsContext } from './Context';
import { DatePicker } from './DatePicker';

/** A room's activity in one month. */
export const Analytics = withAnalyticsContext(() => (
  <RoomPage type={DashboardPageType.analytics} titleId="analytics" extraProps={<DatePicker />}>
    <AnalyticsStructure />
  </RoomPage>
));

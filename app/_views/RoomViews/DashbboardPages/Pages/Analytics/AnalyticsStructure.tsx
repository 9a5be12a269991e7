/*
 * Sets the order of the sections on the analytics page and wraps them in DashboardContent. The
 * sections get no props here. The dashboard comes from the analytics context, so rendering this
 * without the provider throws.
 */
import { DashboardContent } from 'app/_components/SharedDashboardComponents/DashboardContent';
import { useAnalyticsContext } from './Context';
import { EngagementMethod } from './EngagementMethod';
import { MostViewedPosts } from './MostViewedPosts';
import { Overview } from './Overview';
import { PageViews } from './PageViews';
import { PopularAttachments } from './PopularAttachments';
import { UserPageViews } from './UserPageViews';
import { ViewsByBrowser } from './ViewsByBrowser';
import { VisitorMap } from './VisitorMap';

export function AnalyticsStructure() {
  return (
    <DashboardContent dashboard={useAnalyticsContext().dashboard}>
      <Overview />
      <PageViews />
      <ViewsByBrowser />
      <MostViewedPosts />
      <PopularAttachments />
      <VisitorMap />
      <UserPageViews />
      <EngagementMethod />
    </DashboardContent>
  );
}

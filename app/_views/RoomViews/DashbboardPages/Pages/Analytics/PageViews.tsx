/*
 * Draws the selected series of page views as a chart, with a toggle between overall and unique
 * views. The choice lives in the analytics context and only picks a series from the loaded data.
 */
import { AreaSpline } from 'app/_components/Charts';
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import type { AnalyticsDashboardData } from 'app/graphql/hooks/dashboards/query/useAnalyticsDashboard';
import { useAnalyticsContext } from './Context';
import { VIEW_TYPES } from './viewTypes';

type Series = NonNullable<AnalyticsDashboardData['pageViews']>['overall'];

/**
 * A chart needs both values and categories. Boolean matters in the JSX below, where a bare length
 * of 0 would be printed as text.
 */
const hasPoints = (series: Series) => Boolean(series?.values?.length && series.categories?.length);

/** The number of views per day. */
export function PageViews() {
  const { data, state, onSetPageView } = useAnalyticsContext();
  const { pageViews = {} } = data;
  // Keeps the toggles while any of the options has data.
  if (!Object.values(pageViews).some(hasPoints)) return null;
  // May be empty while the other series has points: then the toggle stays and only the chart is
  // left out.
  const series = pageViews[state.pageView];
  return (
    <Section>
      <StyledLabel id="post_views" />
      <ChoiceToggle choices={VIEW_TYPES} initial={state.pageView} onChange={onSetPageView} />
      {series && hasPoints(series) && (
        <AreaSpline series={[{ data: series.values }]} categories={series.categories} />
      )}
    </Section>
  );
}

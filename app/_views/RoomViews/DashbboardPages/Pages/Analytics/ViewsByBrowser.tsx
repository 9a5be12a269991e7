/*
 * Draws the views per browser as a pie chart, for overall or unique views as chosen in the
 * analytics context.
 */
import { PieChart } from 'app/_components/Charts';
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAnalyticsContext } from './Context';
import { VIEW_TYPES } from './viewTypes';

export function ViewsByBrowser() {
  const { data, state, onSetViewByBrowser } = useAnalyticsContext();
  const { viewsByBrowser = {} } = data;
  // Looks at both ways of counting, so an empty choice doesn't take away the toggle that leads to
  // the other.
  if (!Object.values(viewsByBrowser).some((points) => points.length > 0)) return null;
  // Empty if the choice has no data, which hides only the chart.
  const points = viewsByBrowser[state.viewsByBrowser] ?? [];
  return (
    <Section>
      <StyledLabel id="views_by_browser" />
      <ChoiceToggle choices={VIEW_TYPES} initial={state.viewsByBrowser} onChange={onSetViewByBrowser} />
      {points.length > 0 && <PieChart series={[{ name: 'Views', data: points }]} />}
    </Section>
  );
}

import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { HeatMap } from 'app/_components/Map';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAnalyticsContext } from './Context';

/** Where the visitors are at home. */
export function VisitorMap() {
  const { mapData = [] } = useAnalyticsContext().data;
  if (mapData.length === 0) return null;
  return (
    <Section>
      <StyledLabel id="visitor_map" />
      <ErrorBoundary>
        <HeatMap data={mapData} />
      </ErrorBoundary>
    </Section>
  );
}

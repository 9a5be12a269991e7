/*
 * Shows where visitors come from on a heat map, inside an error boundary so that a failure while
 * rendering the map leaves the other sections standing.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { HeatMap } from 'app/_components/Map';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useMemo } from 'react';
import { useAnalyticsContext } from './Context';

export function VisitorMap() {
  // One test on the sum below covers both coordinates: 52.1 plus a missing longitude gives NaN,
  // which isn't finite.
  const { mapData } = useAnalyticsContext().data;
  // Leaves out visitors whose location is unknown.
  const places = useMemo(
    () => mapData?.filter(({ latitude, longitude }) => Number.isFinite(Number(latitude) + Number(longitude))),
    [mapData],
  );
  if (!places?.length) return null;
  return (
    <Section>
      <StyledLabel id="visitor_map" />
      <ErrorBoundary>
        <HeatMap data={places} />
      </ErrorBoundary>
    </Section>
  );
}

/*
 * Builds the analytics screen from the dashboard's page frame, the period picker and the report's
 * content. The provider encloses the whole frame, because the picker in the frame's extra slot and
 * the content below it share one report. The error boundary is outside the provider, so it also
 * catches errors thrown while the provider renders.
 */
import { preloadAreaSpline } from 'app/_components/Charts';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { useDocumentTitle } from 'app/_helpers/hooks/useDocumentTitle';
import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import styled from 'app/theme/styled';
import { useEffect } from 'react';
import { AnalyticsContent } from './AnalyticsContent';
import { AnalyticsTypePicker } from './AnalyticsTypePicker';
import { AppAnalyticsContextProvider } from './AppAnalyticContext';

const TITLE = 'Engagement Analytics';

/** Shows how much the whole app is used. */
export function EngagementAnalyticsView() {
  useDocumentTitle(TITLE);
  // Starts loading the chart's code on mount, while the report is still on its way.
  useEffect(preloadAreaSpline, []);
  return (
    <ErrorBoundary>
      <AppAnalyticsContextProvider>
        <StyledScreen>
          <Base
            type={DashboardPageType.appAnalytics}
            label={TITLE}
            variant="large"
            extraProps={<AnalyticsTypePicker />}
          >
            <AnalyticsContent />
          </Base>
        </StyledScreen>
      </AppAnalyticsContextProvider>
    </ErrorBoundary>
  );
}

const StyledScreen = styled.div`
  height: 100%;
  padding-top: 0.5rem;
  box-sizing: border-box;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

/*
 * Chooses what the analytics screen shows from the state of the shared report. A report that is
 * loading or still being compiled gives a waiting message, a failure without a report gives a
 * retry button, and otherwise the four sections appear. The sections take no props, because each
 * reads the report from the same context.
 */
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { useAppAnalyticsContext } from './AppAnalyticContext';
import { DailyViews } from './DailyViews';
import { MostActivePosts } from './MostActivePosts';
import { MostActiveRooms } from './MostActiveRooms';
import { Overview } from './Overview';

export function AnalyticsContent() {
  const { loading, error, data, refetch } = useAppAnalyticsContext();
  // The status is read before the loading check, so data has to be an object even before a report
  // arrives.
  const isRunning = data.status === 'running';
  if (loading || isRunning)
    return (
      <StyledWait>
        {isRunning && (
          <Section>
            <T5>
              <Translate id="compiling_your_data" />
            </T5>
          </Section>
        )}
        <Loader size={60} isRelative text={`${isRunning ? 'Compiling' : 'Loading'} app analytics...`} />
      </StyledWait>
    );
  // An error is shown only if no report has arrived. When there is a status, the sections stay on
  // screen despite the error.
  if (error && !data.status) return <FailedLoad error={error} onRetry={refetch} />;
  return (
    <>
      <Overview />
      <DailyViews />
      <MostActiveRooms />
      <MostActivePosts />
    </>
  );
}

const StyledWait = styled.div`
  padding-top: 4rem;
  text-align: center;
`;

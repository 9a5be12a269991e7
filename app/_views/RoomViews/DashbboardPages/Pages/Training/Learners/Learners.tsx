/*
 * Lays out the learners' part of the course page: a heading with the report button, the filters
 * and the list. The filters hand nothing to the list directly. They change the state in the
 * context's provider, which passes it to the query whose learners the list reads.
 */
import { CompletionToggle } from 'app/_components/SharedDashboardComponents/CompletionToggle';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import {
  StyledFilters,
  StyledHeadline,
} from 'app/_views/RoomViews/DashbboardPages/Pages/shared/styledComponents';
import { useTrainingContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Training/Context';
import { DownloadButton } from 'app/_views/RoomViews/DashbboardPages/Pages/Training/DownloadButton';
import { Filters } from './Filters';
import { LearnersList } from './LearnersList';

/** The learners with their lessons. */
export function Learners() {
  const { onSetType } = useTrainingContext();
  return (
    <Section>
      <StyledHeadline>
        <StyledLabel id="individual_progress" />
        <DownloadButton />
      </StyledHeadline>
      <StyledFilters>
        <CompletionToggle onChange={onSetType} />
        <Filters />
      </StyledFilters>
      <LearnersList />
    </Section>
  );
}

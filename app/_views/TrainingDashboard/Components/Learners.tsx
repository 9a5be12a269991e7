/*
 * Takes the learners and their dashboard from the context and renders a Learner row for each, with
 * the report button above the list.
 */
import { Section } from 'app/_components/SharedDashboardComponents';
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';
import styled from 'app/theme/styled';
import { DownloadButton } from './DownloadButton';
import { Learner } from './Learner';

/** The learners with the number of courses that they have completed. */
export function Learners() {
  // The provider leaves learners empty while the courses view is selected.
  const { dashboard, learners } = useTrainingDashboardContext();
  return (
    <Section>
      <StyledActions>
        <DownloadButton />
      </StyledActions>
      <DashboardList dashboard={dashboard} items={learners} moreLabelId="show_more_learners">
        {(learner) => <Learner learner={learner} />}
      </DashboardList>
    </Section>
  );
}

/**
 * Can stand below its use because Learners reads it when rendering, after the module has been
 * evaluated.
 */
const StyledActions = styled.div`
  display: flex;
  justify-content: flex-end;
`;

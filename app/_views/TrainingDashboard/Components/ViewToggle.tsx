/*
 * Offers the two views and passes the choice to onSetView.
 */
import { Section } from 'app/_components/SharedDashboardComponents';
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';

/**
 * Without "as const" the values would widen to string, which onSetView doesn't accept.
 */
const VIEWS = { courses: 'courses', learners: 'learners' } as const;

export function ViewToggle() {
  const { onSetView } = useTrainingDashboardContext();
  return (
    <Section>
      <ChoiceToggle choices={VIEWS} onChange={onSetView} />
    </Section>
  );
}

import { Section } from 'app/_components/SharedDashboardComponents';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';
import { TrainingDashboardViewType } from 'app/_views/TrainingDashboard/Context/types';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

export function ViewToggle() {
  const { onSetView } = useTrainingDashboardContext();
  const toggles = Object.values(TrainingDashboardViewType).map((id) => ({
    id,
    label: <Translate id={id} />,
    onClick: () => onSetView(id),
  }));
  return (
    <Section>
      <ToggleContentView toggles={toggles} />
    </Section>
  );
}

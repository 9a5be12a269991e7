/*
 * Connects the completion toggle and the search field to the context's setters, which change the
 * filter of the course query.
 */
import { Section } from 'app/_components/SharedDashboardComponents';
import { CompletionToggle } from 'app/_components/SharedDashboardComponents/CompletionToggle';
import { SearchInput } from 'app/_components/SharedDashboardComponents/SearchInput';
import { useMyTrainingContext } from 'app/_views/TrainingDashboard/MyTraining/Context/MyTrainingContext';

export function Filters() {
  const { onSetStatusType, onSearchValue } = useMyTrainingContext();
  return (
    <>
      <Section>
        <CompletionToggle onChange={onSetStatusType} />
      </Section>
      <SearchInput onChange={onSearchValue} />
    </>
  );
}

/*
 * Connects the completion toggle and the search field to the context's setters. A change goes
 * through the reducer and comes back as a new filter for the provider's query.
 */
import { ModalType } from 'app/_components/Modals';
import { Section } from 'app/_components/SharedDashboardComponents';
import { CompletionToggle } from 'app/_components/SharedDashboardComponents/CompletionToggle';
import { InputWithProfileFilter } from 'app/_components/SharedDashboardComponents/InputWithProfileFilter';
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';
import { TrainingDashboardViewType } from 'app/_views/TrainingDashboard/Context/types';

export function Filters() {
  // Just the number of selectedFields is used here. What narrows the query is searchValues, which
  // the provider turns into the filter string.
  const { viewType, selectedFields, onSetStatus, onKeywordChange } = useTrainingDashboardContext();
  return (
    <>
      <Section>
        <CompletionToggle onChange={onSetStatus} />
      </Section>
      <InputWithProfileFilter
        onChange={onKeywordChange}
        selectedFieldsCount={selectedFields.length}
        modalType={ModalType.trainingDashboardLearners}
        hideProfileFilter={viewType === TrainingDashboardViewType.courses}
        inputPlaceholderId="search"
      />
    </>
  );
}

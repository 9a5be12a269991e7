/*
 * Connects the shared input with its profile filter to the training context.
 */
import { ModalType } from 'app/_components/Modals';
import { InputWithProfileFilter } from 'app/_components/SharedDashboardComponents/InputWithProfileFilter';
import { useTrainingContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Training/Context';

/** Filters learners by name and profile fields. */
export function Filters() {
  // The input needs just the number of selected fields. Typed text goes to the context, which
  // makes it part of the list's filter.
  const { selectedFields, onKeywordChange } = useTrainingContext();
  return (
    <InputWithProfileFilter
      onChange={onKeywordChange}
      selectedFieldsCount={selectedFields.length}
      modalType={ModalType.learnersFilter}
      inputPlaceholderId="find_learners_in_this_list"
    />
  );
}

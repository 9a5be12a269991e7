/*
 * Connects the profile field filter to the task dashboard's context: the fields and search values
 * selected there are its initial ones, and changes go back through the context's two callbacks.
 */
import { useTaskDashboardContext } from 'app/_views/TaskDashboard/Context/TaskDashboardContext';
import { ProfileFieldFilterModalBody } from '../ProfileFieldFilterModalBody';

/** Filters the team on the task dashboard, whose dialog it is. */
export function TaskUserFilterModalBody({ closeModal }: { closeModal: () => void }) {
  const { selectedFields, searchValues, onFieldsChange, onSearchValuesChange } = useTaskDashboardContext();
  return (
    <ProfileFieldFilterModalBody
      initialSelectedFields={selectedFields}
      initialSearchValues={searchValues}
      {...{ onFieldsChange, onSearchValuesChange, closeModal }}
    />
  );
}

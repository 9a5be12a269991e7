/*
 * Hands the task dashboard's context to `PageFilter` as its state, together with the function that
 * closes the dialog.
 */
import { useTaskDashboardContext } from 'app/_views/TaskDashboard/Context/TaskDashboardContext';
import { PageFilter } from './ProfileFieldFilterModalBody';

/** Filters the team on the task dashboard. */
export const TaskUserFilterModalBody = ({ closeModal }: { closeModal: () => void }) => (
  <PageFilter state={useTaskDashboardContext()} closeModal={closeModal} />
);

export default TaskUserFilterModalBody;

/*
 * Hands the training dashboard's context to `PageFilter` as its state, and passes on the function
 * that closes the dialog.
 */
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';
import { PageFilter } from './ProfileFieldFilterModalBody';

/** Filters the learners on the training dashboard. */
export const TrainingDashboardLearnersBody = ({ closeModal }: { closeModal: () => void }) => (
  <PageFilter state={useTrainingDashboardContext()} closeModal={closeModal} />
);

export default TrainingDashboardLearnersBody;

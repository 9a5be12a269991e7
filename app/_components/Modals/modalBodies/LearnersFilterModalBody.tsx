/*
 * Reads the training context and hands it to `PageFilter` as its state, together with the callback
 * that closes the dialog.
 */
import { useTrainingContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Training/Context/TrainingContext';
import { PageFilter } from './ProfileFieldFilterModalBody';

/** Filters the learners of a course. */
export const LearnersFilterModalBody = ({ closeModal }: { closeModal: () => void }) => (
  <PageFilter state={useTrainingContext()} closeModal={closeModal} />
);

export default LearnersFilterModalBody;

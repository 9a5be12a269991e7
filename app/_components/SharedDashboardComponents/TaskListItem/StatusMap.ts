import { ProgressBar } from './ProgressBar';
import { Status } from './Status';
import { formOf, type TaskRecord } from './taskRecord';

export const kindOf = (task: TaskRecord) => ('done' in formOf(task) ? 'task' : 'groupTask');

/** The component that shows the progress of each type of task. */
export const StatusMap = { task: Status, groupTask: ProgressBar };

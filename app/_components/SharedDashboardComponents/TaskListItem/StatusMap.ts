import { ProgressBar } from './ProgressBar';
import { Status } from './Status';
import { formOf, type TaskRecord } from './taskRecord';

export const kindOf = (task: TaskRecord) => ('done' in formOf(task) ? 'task' : 'groupTask');

/** How each kind of task says how far it is. */
export const StatusMap = { task: Status, groupTask: ProgressBar };

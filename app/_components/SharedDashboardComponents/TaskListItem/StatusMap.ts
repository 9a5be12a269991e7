import { ProgressBar } from './ProgressBar';
import { Status } from './Status';
import type { TaskRecord } from './taskRecord';

export const kindOf = ({ content }: TaskRecord) => ('done' in (content?.form ?? {}) ? 'task' : 'groupTask');

/** How each kind of task says how far it is. */
export const StatusMap = { task: Status, groupTask: ProgressBar };

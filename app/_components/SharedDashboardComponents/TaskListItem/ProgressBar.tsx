/*
 * Reads the counts of a group task from its typeSpecificProps, which are untyped and so cast
 * without a check. Missing props or progress give 0 of 0.
 */
import { ProgressBar as SharedProgressBar } from 'app/_components/elements/NewProgressBar';
import type { TaskRecord } from './taskRecord';

interface GroupProps {
  progress?: { assigned?: number; completed?: number };
}

/** How many members have completed a group task. */
export function ProgressBar({ typeSpecificProps }: TaskRecord) {
  const { progress } = (typeSpecificProps ?? {}) as GroupProps;
  const { completed = 0, assigned = 0 } = progress ?? {};
  return <SharedProgressBar completed={completed} total={assigned} labelId="smart_completed" />;
}

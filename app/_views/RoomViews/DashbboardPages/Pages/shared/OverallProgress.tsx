/*
 * Puts a labelled progress bar into a space that is reserved until the total is known.
 */
import type { PhraseId } from '__generated__/phrases';
import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { ReservedSpace } from './ReservedSpace';
import { Section } from './Section';
import { StyledLabel } from './StyledLabel';

interface OverallProgressProps {
  /**
   * Counts as 0 when missing. The total alone decides whether the bar is known, so a total of 0
   * counts as loaded.
   */
  completed?: number;
  /** Undefined until it has loaded. */
  total?: number;
  labelId: PhraseId;
}

/** The overall progress of all members or learners. */
export const OverallProgress = ({ completed = 0, total, labelId }: OverallProgressProps) => (
  <ReservedSpace isKnown={total !== undefined}>
    <Section>
      <StyledLabel id="overall_progress" />
      <ProgressBar completed={completed} total={total ?? 0} labelId={labelId} />
    </Section>
  </ReservedSpace>
);

import type { PhraseId } from '__generated__/phrases';
import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { Section } from './Section';
import { StyledLabel } from './StyledLabel';

interface OverallProgressProps {
  completed?: number;
  /** Nothing shows until it's known. */
  total?: number;
  labelId: PhraseId;
}

/** How far everybody together is. */
export function OverallProgress({ completed = 0, total, labelId }: OverallProgressProps) {
  if (total === undefined) return null;
  return (
    <Section>
      <StyledLabel id="overall_progress" />
      <ProgressBar {...{ completed, total, labelId }} />
    </Section>
  );
}

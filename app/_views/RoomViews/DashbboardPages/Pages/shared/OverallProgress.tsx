import type { PhraseId } from '__generated__/phrases';
import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { KeptPlace } from './KeptPlace';
import { Section } from './Section';
import { StyledLabel } from './StyledLabel';

interface OverallProgressProps {
  completed?: number;
  /** Left out until it's known. */
  total?: number;
  labelId: PhraseId;
}

/** How far everybody together is. */
export const OverallProgress = ({ completed = 0, total, labelId }: OverallProgressProps) => (
  <KeptPlace isKnown={total !== undefined}>
    <Section>
      <StyledLabel id="overall_progress" />
      <ProgressBar completed={completed} total={total ?? 0} labelId={labelId} />
    </Section>
  </KeptPlace>
);

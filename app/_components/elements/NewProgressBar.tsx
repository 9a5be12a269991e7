/*
 * Shows how much of a total is done, as a translated label above a bar. Text and bar are computed
 * from the same two numbers, and a generated id lets the label name the bar for screen readers.
 */
import type { PhraseId } from '__generated__/phrases';
import { Progress } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useId } from 'react';

interface ProgressBarProps {
  /** Missing values count as 0. */
  completed?: number | null;
  total?: number | null;
  /** A phrase with the placeholders `complete`, `total` and `percent`. */
  labelId: PhraseId;
}

export function ProgressBar({ completed, total, labelId }: ProgressBarProps) {
  const id = useId();
  const [complete, all] = [completed ?? 0, total ?? 0];
  // A total of 0 gives 0 instead of a division by zero. For 1 of 3, the bar gets 33.33… and the
  // label the rounded 33.
  const progress = all ? (complete / all) * 100 : 0;
  return (
    <StyledProgressBar>
      <T6 as="div">
        <div id={id}>
          <Translate id={labelId} extraProps={{ complete, total: all, percent: Math.round(progress) }} />
        </div>
        <Progress value={progress} aria-labelledby={id} />
      </T6>
    </StyledProgressBar>
  );
}

const StyledProgressBar = styled.div`
  display: flex;
  flex-direction: column;
  width: 100%;
`;

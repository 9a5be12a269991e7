import type { PhraseId } from '__generated__/phrases';
import { Progress } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useId } from 'react';

interface ProgressBarProps {
  completed: number;
  total: number;
  /** A phrase that may tell `complete`, `total` and `percent`. */
  labelId: PhraseId;
}

/** How much of something is done, in words and as a bar. */
export function ProgressBar({ completed, total, labelId }: ProgressBarProps) {
  const id = useId();
  const progress = total ? (completed / total) * 100 : 0;
  return (
    <StyledProgressBar>
      <T6 as="div">
        <div id={id}>
          <Translate
            id={labelId}
            extraProps={{ complete: completed, total, percent: Math.round(progress) }}
          />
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

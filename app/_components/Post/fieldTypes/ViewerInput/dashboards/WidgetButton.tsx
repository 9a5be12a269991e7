/*
 * Shows a response's label with the number of members who gave it, on a button whose open state
 * belongs to the parent.
 */
import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { Button } from 'app/_components/FormElements';
import type { AnswerOption } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import { usePostViewerInputCounts } from 'app/graphql/hooks/posts/query/usePostViewerInputCounts';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import type { MouseEventHandler } from 'react';
import { countOf } from './countOf';

interface WidgetButtonProps {
  option: AnswerOption;
  postId: number;
  active: boolean;
  onClick: MouseEventHandler<HTMLButtonElement>;
}

export function WidgetButton({ option, postId, active, onClick }: WidgetButtonProps) {
  // Each button asks for the counts with its own response as the filter, as text. `countOf` relies
  // on this, because the requested count only has a meaning for the filter it was queried with.
  const { counts } = usePostViewerInputCounts({ postId, responseFilter: String(option.value) });
  // Zero covers both unknown counts and no members. In either case only the label is shown, so the
  // button doesn't flash a 0 while loading.
  const count = countOf(option, counts);
  return (
    <Button tertiary withBorder width="auto" rightIcon={faChevronDown} active={active} onClick={onClick}>
      <StyledText>
        <T6>{option.label}</T6>
        {count > 0 && <T5>{count}</T5>}
      </StyledText>
    </Button>
  );
}

const StyledText = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

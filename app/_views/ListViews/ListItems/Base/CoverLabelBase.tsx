/*
 * Places a cover in a `CoverBox`, in its unselected colors, beside a title.
 */
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { CoverBox } from './CoverBox';

/** A row with a cover and a title. */
export function CoverLabelBase({ cover, title = 'Title' }: { cover?: ReactNode; title?: ReactNode }) {
  return (
    <StyledRow>
      <CoverBox>{cover}</CoverBox>
      <StyledTitle>{title}</StyledTitle>
    </StyledRow>
  );
}

const StyledRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  padding: 0.75rem;
`;

/**
 * Together, the two rules let a long word break inside the row instead of widening it.
 */
const StyledTitle = styled(T4)`
  min-width: 0;
  overflow-wrap: anywhere;
`;

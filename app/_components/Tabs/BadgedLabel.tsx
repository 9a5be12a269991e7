import { css } from '@emotion/react';
import styled from 'app/theme/styled';
import { T6, T7Counter } from 'app/theme/typography';
import type { ReactNode } from 'react';

export interface BadgedLabelProps {
  label?: ReactNode;
  /** A count beside the label. 0 and '' aren't shown. */
  badgeText?: string | number;
  selected?: boolean;
}

/** The label of a tab or toggle. */
export function BadgedLabel({ label, badgeText, selected = false }: BadgedLabelProps) {
  return (
    <StyledRow>
      <StyledLabel>{label}</StyledLabel>
      {badgeText ? <StyledBadge selected={selected}>{badgeText}</StyledBadge> : null}
    </StyledRow>
  );
}

const StyledRow = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 0.5rem;
  min-width: 0;
  max-width: 100%;
`;

const StyledLabel = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  text-transform: none;
`;

const StyledBadge = styled(T7Counter, { shouldForwardProp: (name) => name !== 'selected' })<{
  selected: boolean;
}>`
  flex: none;
  padding: 0.25rem;
  border-radius: 0.375rem;
  ${({ theme: { color }, selected }) =>
    selected
      ? css`
          background: ${color.primary};
          color: ${color.primaryText};
        `
      : css`
          background: ${color.white};
          color: ${color.neutral[600]};
        `}
`;

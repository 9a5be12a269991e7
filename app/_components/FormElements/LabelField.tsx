/*
 * Draws a label as plain text in a shaded box at least 2.5rem high, and passes the caller's class
 * name to that box.
 */
import { css } from '@emotion/react';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';
import type { ReactNode } from 'react';

/** Read-only text between fields. */
export function LabelField({ label, className }: { label?: ReactNode; className?: string }) {
  return (
    <StyledBox className={className}>
      <StyledText>{label}</StyledText>
    </StyledBox>
  );
}

const StyledBox = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  min-height: 2.5rem;
  margin-bottom: 0.5rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  ${({ theme }) => css`
    background: ${theme.color.neutral[100]};
    color: ${theme.color.neutral[600]};
  `}
`;

/**
 * A flex item does not shrink below its content by default, so `min-width: 0` lets long text wrap
 * inside the box.
 */
const StyledText = styled(TContent)`
  min-width: 0;
  font-size: 0.875rem;
  overflow-wrap: anywhere;
`;

/*
 * Puts a field's label in a grey box above its value, and renders nothing without a label, so that
 * callers can pass an optional one unchecked.
 */
import { css } from '@emotion/react';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/** The label above a field's value in a published post. */
export function ViewLabel({ children }: { children?: ReactNode }) {
  // An element counts as a label even if it renders nothing itself, so pass undefined or an empty
  // text to leave out the box.
  return children ? <StyledLabel>{children}</StyledLabel> : null;
}

const StyledLabel = styled(T6)`
  display: inline-flex;
  align-items: center;
  box-sizing: border-box;
  max-width: 100%;
  min-height: 2rem;
  /* More space than below, so that the label visibly belongs to the value below it. */
  margin-top: 0.5rem;
  padding: 0 0.5rem;
  border-radius: 0.375rem;
  overflow-wrap: anywhere;
  ${({ theme }) => css`
    background: ${theme.color.neutral[50]};
    color: ${theme.color.neutral[500]};
  `}
`;

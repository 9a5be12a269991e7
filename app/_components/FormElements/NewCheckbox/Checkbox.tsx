import { css } from '@emotion/react';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ComponentProps, ReactNode } from 'react';

interface CheckboxProps extends ComponentProps<'input'> {
  label: ReactNode;
  inlineLabel?: boolean;
  padded?: boolean;
}

/** A row with a text and a box to tick. */
export function Checkbox({ label, inlineLabel, padded = false, ...control }: CheckboxProps) {
  return (
    <StyledRow padded={padded}>
      <T6>{label}</T6>
      <StyledBox type="checkbox" {...control} />
    </StyledRow>
  );
}

const StyledRow = styled('label', { shouldForwardProp: (name) => name !== 'padded' })<{ padded: boolean }>`
  display: flex;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  min-height: 2.5rem;
  padding: 0 0.75rem;
  border-radius: 0.375rem;
  cursor: pointer;
  ${({ theme, padded }) => css`
    margin-bottom: ${padded ? '0.5rem' : 0};
    border: 2px solid ${theme.color.neutral[200]};
    color: ${theme.color.neutral[600]};
  `}
`;

const StyledBox = styled.input`
  width: 1.25rem;
  height: 1.25rem;
  margin: 0;
  accent-color: ${({ theme }) => theme.color.primary};
  ${focusRing}
`;

import { css } from '@emotion/react';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ComponentPropsWithRef, ReactNode, Ref } from 'react';

interface InputProps extends Omit<ComponentPropsWithRef<'input'>, 'ref'> {
  /** Above the field. */
  label?: ReactNode;
  inputRef?: Ref<HTMLInputElement>;
  /** Keeps what stands below it away. */
  padded?: boolean;
  fullWidth?: boolean;
}

/** The one-line text field. The sign-in page loads it before anything else, so it stays light. */
export function Input({ label, inputRef, padded = false, fullWidth = false, ...field }: InputProps) {
  return (
    <StyledFrame look={{ padded, fullWidth }}>
      {label && <T6>{label}</T6>}
      <StyledInput
        ref={inputRef}
        autoCapitalize="off"
        autoComplete="off"
        autoCorrect="off"
        spellCheck={false}
        {...field}
      />
    </StyledFrame>
  );
}

const StyledFrame = styled('label', { shouldForwardProp: (name) => name !== 'look' })<{
  look: { padded: boolean; fullWidth: boolean };
}>`
  display: block;
  ${({ look }) => css`
    width: ${look.fullWidth ? '100%' : 'auto'};
    padding-bottom: ${look.padded ? '0.5rem' : 0};
  `}
`;

const StyledInput = styled.input`
  box-sizing: border-box;
  width: 100%;
  height: 2.5rem;
  padding: 0 0.5rem;
  border: none;
  border-radius: 0.375rem;
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  ${({ theme }) => css`
    background: ${theme.color.neutral[100]};
    box-shadow: ${theme.shadow.inner};
    color: ${theme.color.neutral[600]};
    &::placeholder {
      color: ${theme.color.neutral[500]};
      opacity: 1;
    }
    &:hover:enabled {
      background: ${theme.color.neutral[200]};
    }
    &:focus {
      outline: 2px solid ${theme.color.primary};
      outline-offset: 2px;
    }
  `}
  &:disabled {
    opacity: 0.5;
  }
`;

import { css } from '@emotion/react';
import styled from 'app/theme/styled';

export enum ToastVariant {
  default = 'default',
  error = 'error',
}

interface CardProps {
  variant?: ToastVariant;
  width?: string;
}

/** The card of every toast. */
export const StyledContainer = styled('div', {
  shouldForwardProp: (name) => name !== 'variant' && name !== 'width',
})<CardProps>`
  display: flex;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  max-width: calc(100vw - 1rem);
  padding: 0.5rem;
  border-radius: 0.375rem;
  ${({ theme, variant, width = '37.5rem' }) => css`
    width: ${width};
    border: 2px solid ${theme.color.neutral[100]};
    box-shadow: ${theme.shadow.big};
    background: ${theme.color.neutral[variant === ToastVariant.error ? 600 : 300]};
    color: ${variant === ToastVariant.error ? theme.color.white : theme.color.neutral[700]};
  `}
`;

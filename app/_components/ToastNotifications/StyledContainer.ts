/*
 * Draws the box that the toasts share: a row with the content at the start and a control at the
 * end, coloured by the variant and never wider than the window minus 1rem. It turns pointer events
 * back on, because the place around it switches them off.
 */
import { css } from '@emotion/react';
import styled from 'app/theme/styled';
import { textGround } from 'app/theme/textGround';

export enum ToastVariant {
  default = 'default',
  error = 'error',
}

interface CardProps {
  variant?: ToastVariant;
  width?: string;
}

/** The box of every toast. */
export const StyledContainer = styled('div', {
  // Both props serve the styles alone and must not reach the div as HTML attributes.
  shouldForwardProp: (name) => name !== 'variant' && name !== 'width',
})<CardProps>`
  display: flex;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  max-width: calc(100vw - 1rem);
  padding: 0.5rem;
  border-radius: 0.375rem;
  pointer-events: auto;
  ${({ theme, variant, width = '37.5rem' }) => css`
    width: ${width};
    border: 2px solid ${theme.color.neutral[100]};
    box-shadow: ${theme.shadow.big};
    background: ${variant === ToastVariant.error ? theme.color.neutral[600] : textGround({ theme })};
    color: ${variant === ToastVariant.error ? theme.color.white : theme.color.neutral[700]};
  `}
`;

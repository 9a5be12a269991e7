import { css } from '@emotion/react';
import styled from 'app/theme/styled';

export const CheckControl = styled('input', { shouldForwardProp: (name) => name !== 'secondary' })<{
  secondary?: boolean;
}>`
  appearance: none;
  display: grid;
  place-content: center;
  flex: none;
  box-sizing: border-box;
  width: 1.25rem;
  height: 1.25rem;
  margin: 0;
  border-radius: 0.25rem;
  outline: none;
  cursor: inherit;
  ${({ theme, secondary }) => css`
    border: 2px solid ${secondary ? theme.color.primaryText : theme.color.neutral[600]};
    &:checked::before {
      content: '';
      width: 0.75rem;
      height: 0.75rem;
      background: ${secondary ? theme.color.primaryText : theme.color.accentText};
      clip-path: polygon(14% 44%, 0 65%, 50% 100%, 100% 16%, 80% 0%, 43% 62%);
      /* High-contrast mode removes the background that draws the mark. */
      @media (forced-colors: active) {
        background: CanvasText;
      }
    }
  `}
`;

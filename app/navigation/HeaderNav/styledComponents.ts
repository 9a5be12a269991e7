/*
 * Holds the styled parts for header buttons and a fixed row for floating ones, with colors and
 * shadows from the theme.
 */
import { css } from '@emotion/react';
import { darken } from '@mui/material/styles';
import { Icon } from 'app/_components/Icon';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';

/**
 * With a root font size of 32px, 2.5rem is 80px, but in a window of 360px the limit of 13vw gives
 * 46.8px.
 */
export const StyledIcon = styled(Icon)`
  /* Narrower on a phone with large text, so that all icons fit into one row. */
  width: min(2.5rem, 13vw);
  min-width: 0;
  color: ${({ theme }) => theme.color.primaryText};
  ${innerFocusRing}
`;

export const StyleIconContainer = styled.div`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  ${hoverOnly(css`
    &:hover {
      filter: brightness(1.1);
    }
  `)}
`;

/**
 * The coefficient takes 15% off each channel of an RGB color, so 200 becomes 170.
 */
export const StyledSelectedIconContainer = styled.div`
  border-radius: 0.375rem;
  background: ${({ theme }) => darken(theme.color.primary, 0.15)};
  box-shadow: ${({ theme }) => theme.shadow.inner};
`;

/** The row of floating buttons in the corner of the window. */
export const StyledOuterContainer = styled.div`
  position: fixed;
  bottom: 0.5rem;
  left: 0.5rem;
  z-index: 3000;
  display: flex;
  gap: 0.5rem;
`;

import { css, type Theme } from '@emotion/react';

/** The ring around what the keyboard has reached; a pointer never shows it. */
export const focusRing = ({ theme }: { theme: Theme }) => css`
  &:focus-visible {
    outline: 2px solid ${theme.color.accentText};
    outline-offset: 2px;
  }
`;

/** The same on dark surfaces and in boxes that cut off what stands out of them. */
export const innerFocusRing = css`
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -2px;
  }
`;

import { css, type Theme } from '@emotion/react';

/** The focus ring for keyboard navigation. It isn't shown after a click. */
export const focusRing = ({ theme }: { theme: Theme }) => css`
  &:focus-visible {
    outline: 2px solid ${theme.color.accentText};
    outline-offset: 2px;
  }
`;

/** The same inside the element, for dark backgrounds and containers that clip their content. */
export const innerFocusRing = css`
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -2px;
  }
`;

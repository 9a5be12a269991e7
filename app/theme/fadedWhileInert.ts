import { css } from '@emotion/react';

/** Fades an element while it is disabled and the page around it isn't. */
export const fadedWhileInert = css`
  transition: opacity 0.3s;

  &[inert] {
    opacity: 0.6;
  }
`;

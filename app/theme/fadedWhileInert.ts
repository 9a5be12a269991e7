import { css } from '@emotion/react';

/** For what can't be used for a while, though the page around it can. */
export const fadedWhileInert = css`
  transition: opacity 0.3s;

  &[inert] {
    opacity: 0.6;
  }
`;

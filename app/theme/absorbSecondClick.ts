import { css, keyframes } from '@emotion/react';

const standAside = keyframes`
  to {
    visibility: hidden;
  }
`;

/** Covers newly opened content for a moment, so that the second click of a double click doesn't hit it. */
export const absorbSecondClick = css`
  position: fixed;
  inset: 0;
  animation: ${standAside} 0.5s forwards;
`;

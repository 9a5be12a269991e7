import { css, keyframes } from '@emotion/react';

const disappear = keyframes`
  to {
    visibility: hidden;
  }
`;

/** Covers newly opened content for a moment, so that the second click of a double click doesn't hit it. */
export const absorbSecondClick = css`
  position: fixed;
  inset: 0;
  animation: ${disappear} 0.5s forwards;
`;

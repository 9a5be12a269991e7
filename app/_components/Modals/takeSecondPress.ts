import { css, keyframes } from '@emotion/react';

const standAside = keyframes`
  to {
    visibility: hidden;
  }
`;

/** Lies over a dialog that opens: the second press of a double one was meant for the page. */
export const takeSecondPress = css`
  position: fixed;
  inset: 0;
  animation: ${standAside} 0.5s forwards;
`;

import { css, keyframes } from '@emotion/react';

const standAside = keyframes`
  to {
    visibility: hidden;
  }
`;

/** Lies over what has just appeared: the second press of a double one was meant for what stood there before. */
export const takeSecondPress = css`
  position: fixed;
  inset: 0;
  animation: ${standAside} 0.5s forwards;
`;

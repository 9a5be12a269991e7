import { css } from '@emotion/react';

/** Keeps the last button of a long form visible at the bottom of the pane. */
export const stickyAtBottom = css`
  position: sticky;
  bottom: 0;
  z-index: 2;
  padding-block: 0.5rem;
`;

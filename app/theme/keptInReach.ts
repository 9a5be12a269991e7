import { css } from '@emotion/react';

/** For the button that ends a long form: until its place comes into view, it stands at the pane's lower edge. */
export const keptInReach = css`
  position: sticky;
  bottom: 0;
  z-index: 2;
  padding-block: 0.5rem;
`;

import { css } from '@emotion/react';

/** Removes the browser's button styles. Add your own after it. */
export const bareButton = css`
  padding: 0;
  border: none;
  background: none;
  color: inherit;
  font: inherit;
  cursor: pointer;
`;

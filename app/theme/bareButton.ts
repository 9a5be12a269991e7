import { css } from '@emotion/react';

/** A button that looks like what it holds; the styles after it give it its own looks. */
export const bareButton = css`
  padding: 0;
  border: none;
  background: none;
  color: inherit;
  font: inherit;
  cursor: pointer;
`;

import { css } from '@emotion/react';

/** Shows boxes and what is selected where the member's system takes all backgrounds away; elsewhere it can't be seen. */
export const contrastOutline = css`
  outline: 2px solid transparent;
  outline-offset: -2px;
`;

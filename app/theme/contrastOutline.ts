import { css } from '@emotion/react';

/** An outline that is only visible in the system's high-contrast mode, which removes all backgrounds. */
export const contrastOutline = css`
  outline: 2px solid transparent;
  outline-offset: -2px;
`;

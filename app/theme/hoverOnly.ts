import { css, type SerializedStyles } from '@emotion/react';

/** Only where a pointer can hover: after a tap, touch screens would keep the look until the next one. */
export const hoverOnly = (styles: SerializedStyles) => css`
  @media (hover: hover) {
    ${styles}
  }
`;

import { css, type SerializedStyles } from '@emotion/react';

/** Hover styles for devices that can hover. A touch screen would keep them after a tap. */
export const hoverOnly = (styles: SerializedStyles) => css`
  @media (hover: hover) {
    ${styles}
  }
`;

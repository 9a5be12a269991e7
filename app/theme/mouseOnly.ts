import { css, type SerializedStyles } from '@emotion/react';

/** Styles that hide buttons until hover. With a touch screen, a member would press them unseen. */
export const mouseOnly = (styles: SerializedStyles) => css`
  @media (hover: hover) and (not (any-pointer: coarse)) {
    ${styles}
  }
`;

/*
 * Without a `to` step, the animation ends at the element's own opacity.
 */
import { keyframes } from '@emotion/react';

export const fadeIn = keyframes`
  from { opacity: 0; }
`;

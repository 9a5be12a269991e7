import type { Theme } from '@emotion/react';

/** The grey that words stand on in notices and code. Dark mode turns neutral 300 into a grey too pale for them. */
export const textGround = ({ theme: { color } }: { theme: Theme }) =>
  `light-dark(${color.neutral[300]}, ${color.neutral[200]})`;

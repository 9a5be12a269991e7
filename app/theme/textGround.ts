import type { Theme } from '@emotion/react';

/** The gray background of notices and code. In dark mode neutral 300 would be too light for text. */
export const textGround = ({ theme: { color } }: { theme: Theme }) =>
  `light-dark(${color.neutral[300]}, ${color.neutral[200]})`;

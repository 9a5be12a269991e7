/** Older posts have their ticks as text. */
export const isTicked = (value: unknown) => Boolean(value) && value !== '0' && value !== 'false';

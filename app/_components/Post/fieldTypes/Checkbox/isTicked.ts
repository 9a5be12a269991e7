/** Older posts store the value as text. */
export const isTicked = (value: unknown) => Boolean(value) && value !== '0' && value !== 'false';

/*
 * Checks the hex form and contrast color, and that other text throws.
 */
import { expect, test } from 'vitest';
import { interpretColor } from './interpretColor';

// The last row is just over the limit: (598 + 112704 + 12198) / 1000 rounds to 126, above 125.
test.each([
  ['#FFFFFF', '#ffffff', '#333333'],
  ['#000000', '#000000', '#ffffff'],
  ['rgb(0, 128, 255)', '#0080ff', '#ffffff'],
  ['rgb(2, 192, 107)', '#02c06b', '#333333'],
])('interpretColor converts %s to %s, with the text color %s', (text, hexString, contrast) => {
  expect(interpretColor(text)).toMatchObject({ hexString, contrast });
});

test('a text that is not a color throws', () => {
  expect(() => interpretColor('teal-ish')).toThrow();
});

/*
 * Checks where formatPrice changes units, that it cuts instead of rounding, and how it treats
 * text.
 */
import { expect, test } from 'vitest';
import { formatPrice } from './formatPrice';

test.each([
  [850, '850'],
  [1000, '1K'],
  ['45678', '45.67K'],
  [999_999, '999.99K'],
  [1_000_000, '1M'],
  [1_999_999, '1.99M'],
  ['1,500', '1,500'],
  ['12000 a year', '12,000 a year'],
])('the price %s is formatted as %s', (price, text) => {
  expect(formatPrice(price)).toBe(text);
});

/*
 * Checks that labels are decoded and that a value finds its option by label rather than by
 * spelling.
 */
import { expect, test } from 'vitest';
import { findChoice, readChoices } from './choices';

test('a saved value finds its dropdown option, however it was encoded', () => {
  // "50%" can't be decoded as a URI component and must stay as it is. Null is read as '' and so
  // finds the blank option.
  const choices = readChoices({ values: "a%20b,50%,Bob\\'s", options: { blankOption: true } });
  expect(choices.map(({ label }) => label)).toEqual(['', 'a b', '50%', "Bob's"]);
  expect(
    ['a b', 'a%20b', "Bob's", '', null, 'gone'].map((value) => findChoice(choices, value)?.value),
  ).toEqual(['a%20b', 'a%20b', "Bob\\'s", '', '', undefined]);
});

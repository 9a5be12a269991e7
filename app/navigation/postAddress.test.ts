/*
 * Checks that replacePost removes or swaps the post's segment and keeps the query.
 */
import { expect, test } from 'vitest';
import { replacePost } from './postAddress';

// In the first row the room and the post are both 12; the last row has no 12 and stays unchanged.
test.each([
  ['/rooms/12/posts/12', '?folder=3', '/rooms/12/posts?folder=3', '/rooms/12/posts/9?folder=3'],
  ['/private_posts/12', '', '/private_posts', '/private_posts/9'],
  ['/rooms/7', '', '/rooms/7', '/rooms/7'],
])('in %s only the post itself changes', (pathname, search, without, withAnother) => {
  expect(replacePost({ pathname, search }, '12')).toBe(without);
  expect(replacePost({ pathname, search }, '12', 9)).toBe(withAnother);
});

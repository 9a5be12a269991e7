/*
 * Pins down how the two path helpers edit an address: only the post's part changes, and the query
 * stays except in an archive.
 */
import { expect, test } from 'vitest';
import { getPostPath, replacePost } from './postPath';

// In the first row, room and post share the id 12, so only a search from the end hits the right
// segment. In the last row no segment is 12, so the path comes back unchanged.
test.each([
  ['/rooms/12/posts/12', '?folder=3', '/rooms/12/posts?folder=3', '/rooms/12/posts/9?folder=3'],
  ['/private_posts/12', '', '/private_posts', '/private_posts/9'],
  ['/rooms/7', '', '/rooms/7', '/rooms/7'],
])('replacePost changes only the post id in %s', (pathname, search, without, withAnother) => {
  expect(replacePost({ pathname, search }, '12')).toBe(without);
  expect(replacePost({ pathname, search }, '12', 9)).toBe(withAnother);
});

test.each([
  ['/', '/home/posts/42?q=x'],
  ['/search/posts/5', '/search/posts/42?q=x'],
  ['/private_posts', '/private_posts/42?q=x'],
  ['/rooms/7/members', '/rooms/7/posts/42?q=x'],
  ['/rooms/7/archived/5', '/rooms/7/archived/42'],
  ['/members/3/profile', '/posts/42?q=x'],
])('a post that is opened from %s has the path %s', (pathname, address) => {
  const roomId = pathname.startsWith('/rooms') ? '7' : undefined;
  expect(getPostPath(42, { pathname, search: '?q=x', roomId })).toBe(address);
});

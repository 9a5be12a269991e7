/*
 * Checks which page or redirect each path leads to, by searching the app's route table in order
 * with the router's own matcher, without rendering anything.
 */
import { matchPath } from 'react-router';
import { expect, test } from 'vitest';
import { appRoutes } from './appRoutes';

/** The pattern of the page at a path, or of the page that it redirects to. */
function whereTo(pathname: string) {
  for (const { paths, exact = false, redirectTo } of appRoutes) {
    const path = paths.find((pattern) => matchPath({ path: pattern, end: exact }, pathname));
    if (path) return redirectTo ? `→ ${redirectTo}` : path;
  }
  return undefined;
}

// The order of entries matters: `/rooms/new` would also fit `/rooms/:roomId`. Patterns that aren't
// exact match whole segments as a prefix, so `/rooms/5/members` finds `/rooms/:roomId`, but
// `/roomsX` finds nothing.
test.each([
  ['/loops/5/posts/7', '→ /rooms/:roomId/posts/:postId'],
  ['/loops/5/search', '→ /rooms/:roomId'],
  ['/rooms', '→ /rooms/new'],
  ['/rooms/new', '/rooms/new'],
  ['/rooms/5/edit', '/rooms/:roomId/edit'],
  ['/rooms/5/chat', '/rooms/:roomId/chat'],
  ['/rooms/5/members', '/rooms/:roomId'],
  ['/rooms/5/archived/9', '/rooms/:roomId/archived/:postId'],
  ['/notifications/posts/4/x', '→ /notifications'],
  ['/bookmarks/0/posts/8/comments', '/bookmarks/0/posts/:postId'],
  ['/TASKS/', '/tasks'],
  ['/tasks/x', undefined],
  ['/roomsX', undefined],
])('the route for the path %s (→ means a redirect): %s', (address, place) => {
  expect(whereTo(address)).toBe(place);
});

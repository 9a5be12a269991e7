/*
 * Runs `isHiddenFrom` through a table of settings for one member who belongs to two groups.
 */
import { expect, test } from 'vitest';
import { isHiddenFrom } from './isHiddenFrom';

const ines = { id: 7, groupIds: [1, 2] };
const me = { type: 'user', id: 7 } as const;
const myGroup = { type: 'group', id: 2 } as const;
/**
 * User 2 and group 7 have the same numbers as the member's group and the member, so a comparison
 * of ids that ignored the type would wrongly hide the element.
 */
const others = [
  { type: 'user', id: 2 },
  { type: 'group', id: 7 },
] as const;

test.each([
  ['shown without a rule', {}, false],
  ['shown if only others are excluded', { showExclude: [...others] }, false],
  ['hidden if the member is excluded', { showExclude: [me] }, true],
  ['hidden if a group of the member is excluded', { showExclude: [myGroup] }, true],
  [
    'shown if the group is excluded but the member is included',
    { showExclude: [myGroup], showInclude: [me] },
    false,
  ],
  [
    'shown if the member is excluded but the group is included',
    { showExclude: [me], showInclude: [myGroup] },
    false,
  ],
])('isHiddenFrom: an element is %s', (_case, setting, isHidden) => {
  expect(isHiddenFrom(ines, setting)).toBe(isHidden);
});

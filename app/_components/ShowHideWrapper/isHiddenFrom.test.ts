import { expect, test } from 'vitest';
import { isHiddenFrom } from './isHiddenFrom';

const ines = { id: 7, groupIds: [1, 2] };
const me = { type: 'user', id: 7 } as const;
const myGroup = { type: 'group', id: 2 } as const;
const others = [
  { type: 'user', id: 2 },
  { type: 'group', id: 7 },
] as const;

test.each([
  ['nothing is said', {}, false],
  ['others are excluded', { showExclude: [...others] }, false],
  ['the member is excluded', { showExclude: [me] }, true],
  ['a group of the member is excluded', { showExclude: [myGroup] }, true],
  ['the group is excluded, the member excepted', { showExclude: [myGroup], showInclude: [me] }, false],
  ['the member is excluded, the group excepted', { showExclude: [me], showInclude: [myGroup] }, false],
])('if %s, hidden is %j → %s', (_case, setting, isHidden) => {
  expect(isHiddenFrom(ines, setting)).toBe(isHidden);
});

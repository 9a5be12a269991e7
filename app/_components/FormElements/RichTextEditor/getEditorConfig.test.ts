/*
 * Checks how toolbar layouts are derived from the default settings and plugin switches, and when a
 * custom layout is rejected.
 */
import { expect, test } from 'vitest';
import { DEFAULT_EDITOR_SETTINGS, getToolbarButtons, readEditorSettings } from './getEditorConfig';

test('a toolbar leaves out disabled buttons, and shows correspondingly fewer', () => {
  const { large, small } = getToolbarButtons(
    { emojiEnabled: false, imageEnabled: false },
    DEFAULT_EDITOR_SETTINGS,
  );
  // Three buttons are visible by default, and `insertImage` is the third, so 2 remain. In
  // `moreMisc`, `emojiButton` is the second of two, which leaves 1.
  expect(large.moreRich).toMatchObject({ buttonsVisible: 2 });
  expect(large.moreMisc).toMatchObject({ buttonsVisible: 1, align: 'right' });
  expect(JSON.stringify([large, small])).not.toMatch(/emojiButton|insertImage/);
});

test('a narrow editor has all commands, the less common ones behind one toggle', () => {
  const { large, small } = getToolbarButtons({}, DEFAULT_EDITOR_SETTINGS);
  const all = (toolbar: typeof large) => Object.values(toolbar).flatMap(({ buttons }) => buttons);
  expect(all(small).toSorted()).toEqual(all(large).toSorted());
  // `html` comes from the right mobile group. The rest follow in the order of the large toolbar,
  // skipping `bold` and `italic`, which the left group already shows.
  expect(small.moreMisc?.buttons.slice(0, 3)).toEqual(['html', 'underline', 'strikeThrough']);
  expect(small.moreMisc?.buttonsVisible).toBe(1);
});

test('an invalid custom layout falls back to the default', () => {
  const own = {
    allButtons: { a: { buttons: ['bold'], buttonsVisible: 1 } },
    mobileButtons: { left: [], right: [] },
  };
  expect(readEditorSettings(own)).toEqual(own);
  const broken = [null, {}, { ...own, mobileButtons: undefined }, { ...own, allButtons: { a: {} } }];
  // `toBe` compares identity: the default object itself is returned, not a merge with the broken
  // layout.
  for (const settings of broken) expect(readEditorSettings(settings)).toBe(DEFAULT_EDITOR_SETTINGS);
});

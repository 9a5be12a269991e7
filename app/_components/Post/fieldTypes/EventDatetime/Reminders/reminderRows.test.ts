/*
 * Checks how saved minutes become rows and return unchanged, and when replacing or removing a row
 * sets or clears the duplicate mark.
 */
import { expect, test } from 'vitest';
import {
  getNewModel,
  getNewState,
  type ReminderRow,
  ReminderType,
  removeRow,
  replaceRow,
} from './reminderRows';

const errorsIn = (rows: readonly ReminderRow[]) => rows.map(({ error }) => error?.message ?? null);

test("reminders are saved unchanged, including those that the list doesn't offer", () => {
  // 0 and -1 are in the list, and 180 minutes are 3 whole hours. 45 is neither, so its row gets an
  // error but keeps its minutes.
  const reminders = getNewState({ model: [0, 180, 45, -1] });
  expect(reminders.map(({ type, value }) => [type, value])).toEqual([
    ['predefined', 0],
    ['custom', 3],
    ['empty', 45],
    ['predefined', -1],
  ]);
  expect(errorsIn(reminders)).toEqual([null, null, '"45" is an invalid reminder', null]);
  expect(getNewModel({ reminders })).toEqual([0, 180, 45, -1]);
});

// Times are compared in minutes: 2 hours equal the 120 of the second row, while 15 hours are 900
// and don't match the 15 of the first.
test.each([
  ['15 minutes duplicate 15 minutes', { type: ReminderType.preDefined, value: 15 }, true],
  ['2 custom hours duplicate the option "2 hours"', { type: ReminderType.custom, value: 2 }, true],
  ['15 custom hours don’t duplicate 15 minutes', { type: ReminderType.custom, value: 15 }, false],
  ['an empty field is no duplicate', { type: ReminderType.custom, value: '' }, false],
  ['two rows without a choice are no duplicates', { type: ReminderType.preDefined, value: -1 }, false],
] as const)('only a duplicate reminder gets an error: %s', (_name, row, isDuplicate) => {
  // The last row is replaced, and the four before it are what it can duplicate.
  const reminders = replaceRow(getNewState({ model: [15, 120, 0, -1, 5] }), 4, row);
  expect(errorsIn(reminders).at(-1)).toBe(isDuplicate ? 'Duplicate Reminder' : null);
  // Without the duplicates, there is no error.
  const alone = [0, 0, 0, 0].reduce(removeRow, reminders);
  // Each 0 in the list above is an index, so the first row is removed four times and only the
  // replaced one is left.
  expect(errorsIn(alone)).toEqual([null]);
});

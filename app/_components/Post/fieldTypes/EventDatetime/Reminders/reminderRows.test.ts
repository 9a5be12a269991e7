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

test.each([
  ['15 minutes twice', { type: ReminderType.preDefined, value: 15 }, true],
  ['two hours in both ways', { type: ReminderType.custom, value: 2 }, true],
  ['fifteen hours beside 15 minutes', { type: ReminderType.custom, value: 15 }, false],
  ['no hours yet', { type: ReminderType.custom, value: '' }, false],
  ['nothing chosen twice', { type: ReminderType.preDefined, value: -1 }, false],
] as const)('a duplicate reminder is marked: %s', (_name, row, isDuplicate) => {
  const reminders = replaceRow(getNewState({ model: [15, 120, 0, -1, 5] }), 4, row);
  expect(errorsIn(reminders).at(-1)).toBe(isDuplicate ? 'Duplicate Reminder' : null);
  // Without the duplicates, there is no error.
  const alone = [0, 0, 0, 0].reduce(removeRow, reminders);
  expect(errorsIn(alone)).toEqual([null]);
});

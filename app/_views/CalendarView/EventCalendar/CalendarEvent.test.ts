/*
 * Checks the text that timeOn gives for one day when an event starts, ends, does both or does
 * neither on it.
 */
import { expect, test } from 'vitest';
import { timeOn } from './CalendarEvent';

/**
 * Months count from 0, so 2 is March.
 */
const at = (day: number, hour: number) => new Date(2026, 2, day, hour);

test.each([
  [at(3, 20), at(4, 0), '8:00 PM – 12:00 AM'],
  [at(3, 20), at(5, 9), '8:00 PM –'],
  [at(2, 20), at(4, 9), undefined],
  [at(2, 20), at(3, 9), '– 9:00 AM'],
  [at(3, 20), at(3, 20), '8:00 PM'],
])('an event from %s to %s is labeled %j on March 3', (start, end, text) => {
  expect(timeOn(at(3, 0), { allDay: false, start, end })).toBe(text);
});

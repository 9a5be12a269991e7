/*
 * Checks the default start of a new event, the switch to all-day and back, and all-day events that
 * are opened in another time zone. Fake clocks and time zones are undone after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getDatetime, getInitialState } from './EventDatetimeValue';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * A string without an offset is read as local time, so those expectations hold in whichever time
 * zone the tests run.
 */
const at = (time: string) => new Date(time).getTime() / 1000;

// Minute 7 is rounded up to 15, and 45 stays while its seconds are dropped. Minute 46 becomes 60,
// which carries over into the next hour, day and year.
test.each([
  ['2027-12-31T10:07:42', '2027-12-31T10:15:00'],
  ['2027-12-31T10:45:10', '2027-12-31T10:45:00'],
  ['2027-12-31T23:46:00', '2028-01-01T00:00:00'],
])('an event created at %s starts at %s by default', (now, start) => {
  vi.useFakeTimers({ now: new Date(now) });
  expect(getInitialState({}).start_datetime).toBe(at(start));
});

test('an event that is no longer all-day gets its previous time back, on its new day', () => {
  const time = at('2027-03-27T09:30:00');
  const midnight = getDatetime({ allDayChecked: true, datetime: time });
  expect(midnight).toBe(at('2027-03-27T00:00:00'));
  const newDay = at('2027-03-28T00:00:00');
  expect(getDatetime({ allDayChecked: false, datetime: newDay, time })).toBe(at('2027-03-28T09:30:00'));
});

test('an all-day event keeps its day when the device has travelled since the page loaded', () => {
  // Midnight in Honolulu is 19:00 in Tokyo, yet the start must become Tokyo's midnight of 27
  // March.
  vi.stubEnv('TZ', 'Asia/Tokyo');
  const savedValue = {
    allDayChecked: true,
    start_datetime: at('2027-03-27T00:00:00-10:00'),
    creator_timezone: 'Pacific/Honolulu',
    lockout: false,
    reminders: [],
  };
  expect(getInitialState({ savedValue })).toMatchObject({
    start_datetime: at('2027-03-27T00:00:00+09:00'),
    creator_timezone: 'Asia/Tokyo',
  });
});

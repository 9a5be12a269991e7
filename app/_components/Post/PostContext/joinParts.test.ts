/*
 * Checks that joinParts merges an event's date apart from its other settings, on a device in
 * another time zone than the saved event.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { joinParts } from './joinParts';

afterEach(() => void vi.unstubAllEnvs());

test('an edited event takes over a new date from another member, even if the device has changed time zones', () => {
  const event = (day: string, changes = {}) => ({
    allDayChecked: true,
    start_datetime: Date.parse(`${day}T00:00:00Z`) / 1000,
    end_datetime: null,
    creator_timezone: 'UTC',
    lockout: false,
    reminders: [],
    ...changes,
  });
  // Must precede joinParts, which converts the times to the device's zone: midnight in Tokyo is
  // 15:00 UTC the day before.
  vi.stubEnv('TZ', 'Asia/Tokyo');
  const joined = joinParts(event('2027-03-27', { lockout: true }), event('2027-03-27'), event('2027-03-29'));
  expect(joined).toMatchObject({
    lockout: true,
    start_datetime: Date.parse('2027-03-29T00:00:00+09:00') / 1000,
    creator_timezone: 'Asia/Tokyo',
  });
});

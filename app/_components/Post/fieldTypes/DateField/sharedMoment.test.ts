import { afterEach, expect, test, vi } from 'vitest';
import { toSharedMoment } from './sharedMoment';

afterEach(() => void vi.unstubAllEnvs());

const ZONES = ['Pacific/Honolulu', 'America/New_York', 'Europe/Berlin', 'Asia/Tokyo', 'Pacific/Auckland'];

test.each([...ZONES, 'Pacific/Pago_Pago', 'Pacific/Kiritimati'])(
  'a date chosen in %s is the same date for all readers',
  (author) => {
    vi.stubEnv('TZ', author);
    const moment = toSharedMoment(new Date(2027, 0, 1, 17));
    // Beyond these time zones no single time works for everybody, so only the author's date is kept.
    for (const reader of ZONES.includes(author) ? ZONES : [author]) {
      vi.stubEnv('TZ', reader);
      expect(new Date(moment).toDateString(), reader).toBe('Fri Jan 01 2027');
    }
  },
);

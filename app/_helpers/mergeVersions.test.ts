/*
 * Runs the three merge strategies on small base, edited and now versions. Lists are written as
 * words whose letters are the entries, so one row shows additions, removals and order together.
 * The later tests nest strategies: a list that merges its entries by part, and an object with a
 * list inside.
 */
import { expect, test } from 'vitest';
import { asWhole, byEntry, byPart } from './mergeVersions';

test.for<[what: string, base: string, edited: string, now: string, merged: string]>([
  ['what both have added is there, and what either has removed is gone', 'abc', 'acx', 'bcy', 'cxy'],
  ['what both have added is there once', 'a', 'ax', 'ax', 'ax'],
  ['a new order by the member stays', 'abc', 'cab', 'abcd', 'cabd'],
  ['a new order by others stays', 'abc', 'abcx', 'cba', 'cbax'],
  ['an entry that the member has inserted stays in its place', 'abc', 'axbc', 'abcd', 'axbcd'],
  ['an undone change leaves the newest version', 'ab', 'ab', 'ca', 'ca'],
])('merged by entry: %s', ([, base, edited, now, merged]) => {
  // In the row with "cba", only the others' order differs from the base, so their list leads: c,
  // b, a, then the added x.
  expect(byEntry<string>()({ base: [...base], edited: [...edited], now: [...now] }).join('')).toBe(merged);
});

test('an entry with parts keeps the changes of both', () => {
  const merge = byEntry({
    // Without a key, the objects would be compared by identity and the result would hold two
    // entries.
    getKey: ({ id }) => id,
    mergeEntry: byPart<{ id: number; a: string; b: string }>(),
  });
  const base = [{ id: 1, a: '', b: '' }];
  const merged = merge({ base, edited: [{ id: 1, a: 'x', b: '' }], now: [{ id: 1, a: '', b: 'y' }] });
  expect(merged).toEqual([{ id: 1, a: 'x', b: 'y' }]);
});

test('merged by part: both changes stay, and keys of a group stay together', () => {
  interface Setting {
    title: string;
    day?: number;
    zone?: string;
    groups?: string[];
  }
  const merge = byPart<Setting>({ merges: { groups: byEntry<string>() }, groups: [['day', 'zone']] });
  const base = { title: 'Tea', day: 1, zone: 'UTC', groups: ['a'] };
  // Only `day` is edited, yet `zone` stays "UTC" despite the others' "CET", because the group is
  // decided as one.
  const edited = { ...base, day: 2, groups: ['a', 'x'] };
  const now = { title: 'Coffee', zone: 'CET', groups: ['b', 'a'] };
  expect(merge({ base, edited, now })).toEqual({
    title: 'Coffee',
    day: 2,
    zone: 'UTC',
    groups: ['b', 'a', 'x'],
  });
  // Nothing is edited here, so `day`, which the others have removed, disappears too.
  expect(merge({ base, edited: base, now })).toEqual(now);
});

test('merged as a whole: the newest version counts unless the member has changed it', () => {
  expect(asWhole({ base: 1, edited: 1, now: 2 })).toBe(2);
  expect(asWhole({ base: 1, edited: 3, now: 2 })).toBe(3);
});

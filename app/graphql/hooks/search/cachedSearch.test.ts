/*
 * Checks the two ways of searching, within a short complete list and on the server for a long one,
 * and the retry after an error. A mock counts the requests.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { makeCachedSearch } from './cachedSearch';
import { getSearchHashtagEntity, getSearchUserEntity } from './utils';

// The debounce runs on timers, so the tests move the clock themselves.
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const member = (id: number, displayName: string) =>
  getSearchUserEntity({ id, displayName, alias: `m${id}`, avatarSrc: 'https://pictures.example/ann.png' });

// For "li", a name that starts with it comes first, then a later word that does, then "Amalia",
// which has it inside. An empty text fits everything and keeps the order. "pictures" occurs just
// in the avatar URL.
test.each([
  ['zoe', ['Zoë O’Hara']],
  ["zoe o'hara", ['Zoë O’Hara']],
  ['summer', ['summerParty']],
  ['pictures', []],
  ['li', ['Li Wei', 'Ann Li', 'Amalia Berg']],
  ['', ['Amalia Berg', 'Zoë O’Hara', 'Ann Li', 'Li Wei', 'summerParty']],
])('a short list is searched for "%s" without another request', async (text, found) => {
  const search = vi.fn(async () => [
    member(4, 'Amalia Berg'),
    member(1, 'Zoë O’Hara'),
    member(2, 'Ann Li'),
    member(3, 'Li Wei'),
    getSearchHashtagEntity({ tag: 'summerParty' }),
  ]);
  const { cachedSearch } = makeCachedSearch(search);
  expect((await cachedSearch(text)).map(({ label }) => label)).toEqual(found);
  await cachedSearch('x');
  expect(search).toHaveBeenCalledOnce();
});

test('searches in a long list share two requests and all get the latest result', async () => {
  const everybody = Array.from({ length: 100 }, (_, id) => member(id, `Member ${id}`));
  const search = vi.fn(async (text: string) => (text ? [member(1, text)] : everybody));
  const { prefetch, cachedSearch } = makeCachedSearch(search);
  await prefetch();

  const answers = [];
  // The calls come at 0, 100 and 200 ms. The first is sent at once, and the last moves the end of
  // the pause to 500 ms.
  for (const text of ['a', 'ab', 'abc']) {
    answers.push(cachedSearch(text));
    await vi.advanceTimersByTimeAsync(100);
  }
  await vi.advanceTimersByTimeAsync(300);
  const labels = (await Promise.all(answers)).map(([first]) => first?.label);
  expect(labels).toEqual(['a', 'abc', 'abc']);
  expect(search.mock.calls).toEqual([[''], ['a'], ['abc']]);
});

test('the next search retries a failed request', async () => {
  const search = vi.fn(async () => [member(1, 'Ann')]).mockRejectedValueOnce(new Error('offline'));
  const { prefetch, cachedSearch } = makeCachedSearch(search);
  await expect(prefetch()).rejects.toThrow('offline');
  expect(await cachedSearch('ann')).toHaveLength(1);
});

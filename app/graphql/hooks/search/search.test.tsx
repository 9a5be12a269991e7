import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { useSubscribeToSearch, useUnsubscribeFromSearch } from './mutations';
import { useCachedLazySearch } from './query/useCachedLazySearch';
import { useLazySearch } from './query/useLazySearch';
import { useLazySearchForMemberByEmail } from './query/useLazySearchForMemberByEmail';
import { useSavedSearch } from './query/useSavedSearch';
import { useSearch } from './query/useSearch';

test('pickers find members, rooms and groups by parts of their names', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const member = await ines.use(() => useSearch({ type: 'user', searchText: 'herrera lucia' }));
  await expect.poll(() => member.current.data.map(({ label }) => label)).toEqual(['Lucía Herrera']);

  const rooms = await ines.use(() => useLazySearch({ type: 'userAndRoom' }));
  await rooms.current.search('pier');
  await expect.poll(() => rooms.current.data.map(({ label }) => label)).toContain('North Pier');

  const menu = await ines.use(() => useCachedLazySearch({ type: 'user', preFetch: true }));
  const [first] = await menu.current.cachedSearch('jankov');
  expect(first).toMatchObject({ label: 'Vera Jankovic', typeSpecificProps: { alias: 'vera' } });
});

test('a mention finds its member and nobody else', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const mentions = await ines.use(() => useLazySearch({ type: 'user' }));
  const find = async (text: string) => (await mentions.current.search(text)).search.map(({ label }) => label);
  expect(await find('\n\t@tomas\n\t')).toEqual(['Tomas Lindqvist']);
  expect(await find('@toma')).toEqual([]);
});

test('an address tells whether it belongs to a member', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const lookUp = await ines.use(useLazySearchForMemberByEmail);
  const { searchForMemberByEmail: greta } =
    await lookUp.current.searchForMemberByEmail('greta@harbourpine.example');
  expect(greta?.id).toBeGreaterThan(0);
  const { searchForMemberByEmail: nobody } =
    await lookUp.current.searchForMemberByEmail('nobody@example.org');
  expect(nobody).toBeNull();
});

test('a search that was never saved can be followed and given up', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const searchValue = 'q=life%20jackets&adv_sort_relevance=1&';
  const button = await ines.use(() => ({
    ...useSavedSearch({ searchValue }),
    ...useSubscribeToSearch(),
    ...useUnsubscribeFromSearch(),
  }));
  await button.current.subscribeToSearch({ searchValue, name: 'Jackets' });
  await expect.poll(() => button.current.data).toMatchObject({ name: 'Jackets', subscribed: true });
  await button.current.unsubscribeFromSearch({ id: button.current.data?.id ?? '' });
  await expect.poll(() => button.current.data?.subscribed).toBe(false);
  await expect(button.current.subscribeToSearch({ searchValue, name: ' ' })).rejects.toThrow('name');
});

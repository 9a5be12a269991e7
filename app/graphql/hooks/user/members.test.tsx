import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { UPDATE_USER_PROFILE } from './mutations/useUpdateUserProfile';
import { useMemberProfile, useUserList } from './query';
import { useUserListSubscription } from './subscriptions/useUserListSubscription';

const GRETA = 3;

test('the members of a room come page by page and follow what others change in their profiles', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const room = await ines.use(() => ({
    ...useUserList({ id: '1', filters: {} }),
    ...useUserListSubscription({ roomId: 1 }),
  }));
  await expect.poll(() => room.current.userList).toHaveLength(30);
  await room.current.fetchMore();
  await expect.poll(() => room.current.userList?.length).toBeGreaterThan(30);
  expect(room.current.hasMore).toBe(false);
  const names = room.current.userList?.map(({ displayName }) => displayName) ?? [];
  expect(new Set(names).size).toBe(names.length);

  const profile = await ines.use(() => useMemberProfile(GRETA));
  await expect.poll(() => profile.current.data?.displayName).toBe('Greta Halloran');
  const greta = await organisation.colleague('greta');
  await greta.run(UPDATE_USER_PROFILE, { input: { userId: GRETA, lastName: 'Lindqvist' } });
  await expect.poll(() => room.current.userListHasChanged).toBe(true);
  await room.current.refetch();
  await expect.poll(() => profile.current.data?.displayName).toBe('Greta Lindqvist');
});

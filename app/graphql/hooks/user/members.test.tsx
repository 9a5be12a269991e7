/*
 * Tests the hooks for room member lists, profiles, pictures and id lookups through the
 * `organisation` fixture. A test signs a member in, renders hooks with `use` and reads their
 * latest result from `current`. Results arrive asynchronously, so many assertions poll until the
 * expected state shows. The steps of a test build on each other, so their order matters.
 */
import { REMOVE_MEMBER_FROM_ROOM } from 'app/graphql/hooks/rooms/mutations/useRemoveMemberFromRoom';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { useUpdateUserProfile, useUploadBannerImage, useUploadProfileImage } from './mutations';
import { UPDATE_USER_PROFILE } from './mutations/useUpdateUserProfile';
import { useMemberProfile, useUserList, useUsersByIds } from './query';
import { useManagers } from './query/useManagers';
import { useUserListSubscription } from './subscriptions/useUserListSubscription';

const INES = 1;
const GRETA = 3;

test("a room's members load page by page, and show changes to their profiles", async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const room = await ines.use(() => ({
    ...useUserList({ id: '1', filters: {} }),
    ...useUserListSubscription({ roomId: 1 }),
  }));
  await expect.poll(() => room.current.userList).toHaveLength(30);
  await room.current.fetchMore();
  await expect.poll(() => room.current.userList?.length).toBeGreaterThan(30);
  expect(room.current.hasMore).toBe(false);
  // A set drops duplicates, so equal sizes show that the second page repeats nobody from the
  // first. This needs all display names in the room to differ.
  const names = room.current.userList?.map(({ displayName }) => displayName) ?? [];
  expect(new Set(names).size).toBe(names.length);

  const found = await ines.use(() => useUserList({ id: 1, filters: { searchValue: 'halloran' } }));
  await expect.poll(() => found.current.userList).toMatchObject([{ id: GRETA, isRoomAdmin: false }]);

  const profile = await ines.use(() => useMemberProfile(GRETA));
  await expect.poll(() => profile.current.data?.displayName).toBe('Greta Halloran');
  const greta = await organisation.colleague('greta');
  await greta.run(UPDATE_USER_PROFILE, { input: { userId: GRETA, lastName: 'Lindqvist' } });
  // Greta's change only raises a flag on the list; Ines has to refetch to load it. The profile
  // hook then shows the new name without a refetch of its own.
  await expect.poll(() => room.current.userListHasChanged).toBe(true);
  await room.current.refetch();
  await expect.poll(() => profile.current.data?.displayName).toBe('Greta Lindqvist');

  // Loads the list to its full length again, so that `last` is the last member of the room and not
  // of the first page.
  await room.current.fetchMore();
  const ids = () => room.current.userList?.map(({ id }) => id) ?? [];
  await expect.poll(ids).toHaveLength(names.length);
  const [last = 0] = ids().slice(-1);
  await greta.run(REMOVE_MEMBER_FROM_ROOM, { input: { roomId: 1, userId: last } });
  await room.current.refresh();
  await expect.poll(ids).toHaveLength(names.length - 1);
  expect(ids()).not.toContain(last);
});

test('members can change only their own profile and pictures', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  // The profile hook gets the id as a string and the others as a number. Both must reach the same
  // cached member, because the assertions read every change from `profile`.
  const own = await ines.use(() => ({
    profile: useMemberProfile(String(INES)).data,
    update: useUpdateUserProfile({ userId: INES }),
    picture: useUploadProfileImage({ userId: INES }),
    banner: useUploadBannerImage({ userId: INES }),
  }));
  await expect.poll(() => own.current.profile?.firstName).toBe('Ines');
  const before = own.current.profile;

  // The manager field is sent as prefixed ids and comes back resolved: `users-3` as the user with
  // id 3, `groups-3` as a group name.
  const customFormFields = { job_title: 'Purser', manager: 'users-3,groups-3' };
  await own.current.update.updateUserProfile({ lastName: 'Moreau-Lind', customFormFields });
  expect(own.current.profile).toMatchObject({
    displayName: 'Ines Moreau-Lind',
    customFormFields: {
      ...(before?.customFormFields as object),
      job_title: { value: 'Purser' },
      manager: { value: [{ user_id: GRETA, alias: 'greta' }, { group_name: 'Ferry Crews' }] },
    },
  });

  const drawing = new File(['<svg xmlns="http://www.w3.org/2000/svg"/>'], 'me.svg', {
    type: 'image/svg+xml',
  });
  // An empty file is no image. The promise resolves all the same, and the failure shows in
  // `error`.
  await own.current.picture.upload(new File([], 'me.png', { type: 'image/png' }));
  await expect.poll(() => own.current.picture.error).toBe(true);
  expect(own.current.profile?.avatarSrc).toBe(before?.avatarSrc);
  // Takes longer to upload than the image that is selected after it.
  const large = new File([drawing, ' '.repeat(20_000_000)], 'large.svg', { type: drawing.type });
  // Both uploads start without waiting for each other, the large one first, yet the image selected
  // last has to win.
  await Promise.all([large, drawing].map(own.current.picture.upload));
  await own.current.banner.upload(drawing);
  await expect.poll(() => own.current.picture.error).toBe(false);
  expect(own.current.profile?.avatarSrc).not.toBe(before?.avatarSrc);
  // A size suffix goes before the extension, so `x.svg` becomes `x_76c76.svg`, and the server
  // returns the picture in that size.
  const sized = own.current.profile?.avatarSrc?.replace('.svg', '_76c76.svg') ?? '';
  const shown = await (await fetch(sized)).text();
  expect(shown).toContain('width="76" height="76"');
  // The large file has more than 20,000,000 bytes, so a shorter text tells the two uploads apart.
  expect(shown.length).toBeLessThan(large.size);
  expect((await fetch(own.current.profile?.backgroundUrl ?? '')).ok).toBe(true);

  const other = await ines.use(() => useUpdateUserProfile({ userId: GRETA }));
  await expect(other.current.updateUserProfile({ firstName: 'G.' })).rejects.toThrow('only change your own');
});

test('administrators get the accounts that they use most, and ids resolve to names', async ({
  organisation,
}) => {
  const greta = await organisation.signIn('greta');
  const lookup = await greta.use(() => ({ managers: useManagers().data, ...useUsersByIds() }));
  // The list is an empty array while it loads, so callers can map over it at once.
  expect(lookup.current.managers).toEqual([]);
  await expect
    .poll(() => lookup.current.managers.map(({ displayName }) => displayName))
    .toContain('Tomas Lindqvist');
  const { getUsersInfoByIds } = await lookup.current.getUsers({ userIds: '2,1' });
  // The labels follow the order of the requested ids, 2 before 1.
  expect(getUsersInfoByIds.map(({ label }) => label)).toEqual(['Tomas Lindqvist', 'Ines Moreau']);
});

/*
 * Checks that following and unfollowing stay consistent between the profile, the room and the
 * settings, which read the same facts through different queries. The hooks of one member share a
 * client, so a change made through one must reach the others by way of the cache. The second test
 * adds a member whose follows an administrator edits, which must not leak into the administrator's
 * own.
 */
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { useRoom } from 'app/graphql/hooks/rooms/query/useRoom';
import { useMemberProfile, useSubscribeToUser, useUnsubscribeFromUser } from 'app/graphql/hooks/user';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { page } from 'vitest/browser';
import { useAddSubscription, useRemoveSubscription } from './mutations';
import { GET_SUBSCRIPTIONS, useSubscriptions } from './query/useSubscriptions';

const [INES, TOMAS, GRETA] = [1, 2, 3];

test('a member followed from their profile appears in the settings, and can be unfollowed there', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const profile = await ines.use(() => ({
    isFollowed: useMemberProfile(GRETA).data?.subscribed,
    follow: useSubscribeToUser({ userId: GRETA }),
    unfollow: useUnsubscribeFromUser({ userId: GRETA }),
    followSelf: useSubscribeToUser({ userId: INES }).subscribeToUser,
  }));
  // Pairs the follow state with the loading flags, so that a poll succeeds only when the state is
  // right and both mutations have finished.
  const state = () => [
    profile.current.isFollowed,
    profile.current.follow.loading || profile.current.unfollow.loading,
  ];
  await expect.poll(state).toEqual([false, false]);
  profile.current.follow.subscribeToUser();
  await expect.poll(state).toEqual([true, false]);
  profile.current.unfollow.unsubscribeFromUser();
  await expect.poll(state).toEqual([false, false]);
  // Follows once more, so that the settings below have an entry to remove.
  profile.current.follow.subscribeToUser();
  await expect.poll(state).toEqual([true, false]);
  // Members can't follow themselves. The failure appears as an alert that names the operation.
  profile.current.followSelf();
  await expect.element(page.getByRole('alert')).toHaveTextContent('trying to "subscribeToUser"');

  // A second component of the same member, next to the profile that stays mounted.
  const settings = await ines.use(() => ({
    follows: useSubscriptions({ userId: INES }).data,
    ...useRemoveSubscription({ userId: INES, type: 'members' }),
  }));
  const followed = () => settings.current.follows?.users.map(({ alias }) => alias);
  await expect.poll(followed).toEqual(['chiara', 'dmitri', 'elif', 'greta']);
  await settings.current.unsubscribe({ subscriptionId: GRETA });
  // Checked without polling: the list must already be updated when `unsubscribe` resolves.
  expect(followed()).toEqual(['chiara', 'dmitri', 'elif']);
  // The profile wasn't told directly. Its `subscribed` field is evicted from the cache and has to
  // be fetched again.
  await expect.poll(state).toEqual([false, false]);
});

test('an administrator can change what another member follows without changing their own follows', async ({
  organisation,
}) => {
  const greta = await organisation.signIn('greta');
  // The administrator's own view of room 1 stays mounted throughout, as the state that must not
  // change.
  const own = await greta.use(() => useRoom({ roomId: 1 }));
  await expect.poll(() => own.current.data.isSubscribed).toBe(true);
  const folderId = own.current.data.folders?.[0]?.id ?? 0;

  // Looks at the same room through the other member's subscriptions, where `isSubscribed` refers
  // to that member.
  const theirs = await greta.use(() => ({
    room: useSubscriptions({ userId: TOMAS }).data?.rooms.find(({ id }) => id === 1),
    ...useAddSubscription({ userId: TOMAS, type: 'folders' }),
    ...useRemoveSubscription({ userId: TOMAS, type: 'folders' }),
  }));
  await expect.poll(() => theirs.current.room?.isSubscribed).toBe(true);
  await theirs.current.unsubscribe({ subscriptionId: folderId });
  // Once its first folder is unfollowed, the room as a whole no longer counts as followed either.
  expect(theirs.current.room).toMatchObject({
    isSubscribed: false,
    folders: [{ subscribed: false }, {}, {}],
  });
  // The change invalidates the cached room, so the administrator's view may be loading again.
  await expect.poll(() => own.current.loading).toBe(false);
  // Refetches, so that the other member's response arrives after the administrator's own.
  await greta.client.refetchQueries({ include: [GET_SUBSCRIPTIONS] });
  // Both members' states of room 1 must now exist side by side: false for the other member here,
  // true for the administrator below.
  expect(theirs.current.room?.isSubscribed).toBe(false);
  const { data } = await greta.client.query({ query: GET_ROOM, variables: { roomId: 1 } });
  expect(data?.getRoom).toMatchObject({ isSubscribed: true, folders: [{ subscribed: true }, {}, {}] });
  await theirs.current.subscribe({ subscription: folderId });
  expect(theirs.current.room?.isSubscribed).toBe(true);
  // No folder has the id 0, and the server's message must reach the caller.
  await expect(theirs.current.subscribe({ subscription: 0 })).rejects.toThrow('no longer exists');
});

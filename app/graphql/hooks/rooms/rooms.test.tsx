import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { useLeaveRoom, useRoom, useRooms, useSubscribeToRoom, useUnsubscribeFromRoom } from '.';
import { useJoinRoom, useSubscribeToFolder, useUnsubscribeFromFolder } from './mutations';
import { GET_ROOM } from './query/getRoom';
import { useRoomList } from './query/useRoomList';
import { GET_ROOMS, RoomsVisibility } from './query/useRooms';

const KITCHEN = 5;

test('following a room follows its folders, and the last of its folders the room', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const page = await ines.use(() => {
    const { data: room } = useRoom({ roomId: KITCHEN });
    const folder = { roomId: String(KITCHEN), folderId: room.folders?.[1]?.id ?? 0 };
    return {
      room,
      ...useSubscribeToRoom({ roomId: KITCHEN }),
      ...useUnsubscribeFromRoom({ roomId: KITCHEN }),
      ...useSubscribeToFolder(folder),
      ...useUnsubscribeFromFolder(folder),
    };
  });
  const shown = () => [
    page.current.room.isSubscribed,
    ...(page.current.room.folders?.map(({ subscribed }) => subscribed) ?? []),
  ];
  const onServer = async () => {
    const { data } = await ines.client.query({
      query: GET_ROOM,
      variables: { roomId: KITCHEN },
      fetchPolicy: 'no-cache',
    });
    return [
      data?.getRoom?.isSubscribed,
      ...(data?.getRoom?.folders.map(({ subscribed }) => subscribed) ?? []),
    ];
  };
  await expect.poll(shown).toEqual([true, true, true, true]);

  for (const [action, expected] of [
    ['unsubscribeFromFolder', [false, true, false, true]],
    ['subscribeToFolder', [true, true, true, true]],
    ['unsubscribeFromRoom', [false, false, false, false]],
    ['subscribeToFolder', [false, false, true, false]],
    ['subscribeToRoom', [true, true, true, true]],
  ] as const) {
    const answered = page.current[action]();
    await expect.poll(shown).toEqual(expected);
    await answered;
    expect(shown()).toEqual(expected);
    expect(await onServer()).toEqual(expected);
  }
});

test('a room that was left is out of every list, whatever arrives late', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const page = await ines.use(() => ({
    room: useRoom({ roomId: KITCHEN }).data,
    rooms: useRooms().data.map(({ id }) => id),
    own: useRoomList({ userId: '1', type: '' }).roomList?.map(({ id }) => id),
    ...useJoinRoom({ roomId: KITCHEN }),
    ...useLeaveRoom({ roomId: String(KITCHEN) }),
  }));
  await expect.poll(() => page.current.rooms).toContain(KITCHEN);
  await expect.poll(() => page.current.own).toContain(KITCHEN);
  const lists = { query: GET_ROOMS, variables: { visibility: RoomsVisibility.all } };
  const earlier = ines.client.readQuery(lists);

  await page.current.leaveRoom();
  await expect.poll(() => page.current.own).not.toContain(KITCHEN);
  expect(page.current.rooms).not.toContain(KITCHEN);
  expect(page.current.room.isMember).toBe(false);
  ines.client.writeQuery({ ...lists, data: earlier });
  expect(ines.client.readQuery(lists)?.getRooms).toHaveLength((earlier?.getRooms.length ?? 0) - 1);

  await page.current.joinRoom();
  await expect.poll(() => page.current.rooms).toContain(KITCHEN);
});

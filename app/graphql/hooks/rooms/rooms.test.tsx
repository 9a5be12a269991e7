/*
 * Tests the room hooks and operations in a browser, with members of a test organisation. A test
 * signs a member in, renders several hooks together with `use`, and calls their mutations through
 * `page.current`, which holds the latest render. Cache changes reach the hooks with a delay, so
 * expectations about them are mostly polled. The permission test runs the operations directly
 * instead. The tests need a fresh organisation, as one of them deletes a room that later ones use.
 */
import { GET_POST_LIST, PostListType, usePostList } from 'app/graphql/hooks/posts/query/usePostList';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useUserList } from 'app/graphql/hooks/user/query/useUserList';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { page as browser } from 'vitest/browser';
import {
  useAddMembersToRoom,
  useCreateChatRoom,
  useDeleteRoom,
  useEditRoomName,
  useIsRoomAdmin,
  useLazyRoom,
  useLeaveRoom,
  useRemoveMemberFromRoom,
  useRoom,
  useRooms,
  useRoomUsersCSV,
  useSetHideRoomPostsFromHomefeed,
  useSetShowRoomPostsInHomefeed,
  useSubscribeToRoom,
  useUnsubscribeFromRoom,
} from '.';
import {
  useJoinRoom,
  useSetMemberAsRoomOwner,
  useSubscribeToFolder,
  useUnsubscribeFromFolder,
} from './mutations';
import { ADD_MEMBERS_TO_ROOM } from './mutations/useAddMembersToRoom';
import { DELETE_ROOM } from './mutations/useDeleteRoom';
import { EDIT_ROOM_NAME } from './mutations/useEditRoomName';
import { JOIN_ROOM } from './mutations/useJoinRoom';
import { REMOVE_MEMBER_FROM_ROOM } from './mutations/useRemoveMemberFromRoom';
import { useSetInboundHelpDeskEmail } from './mutations/useSetInboundHelpDeskEmail';
import { SET_MEMBER_AS_ROOM_OWNER } from './mutations/useSetMemberAsRoomOwner';
import { GET_ROOM } from './query/getRoom';
import { useProfileReport } from './query/useProfileReport';
import { RoomListType, useRoomList } from './query/useRoomList';
import { GET_ROOMS, RoomsVisibility } from './query/useRooms';
import { GET_ROOM_USERS_CSV } from './query/useRoomUsersCSV';

/**
 * Ids in the test organisation. The tests rely on Ines being a plain member of KITCHEN and on
 * Greta being one of its administrators.
 */
const INES = 1;
const GRETA = 3;
const KITCHEN = 5;

test('subscribing to a room subscribes to its folders, and subscribing to the last folder to the room', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const page = await ines.use(() => {
    const { data: room } = useRoom({ roomId: KITCHEN });
    // The second folder, which is at index 2 in `shown` because the room comes first there. The id
    // is 0 until the room has loaded, and a later render passes the real one to the hooks.
    const folder = { roomId: String(KITCHEN), folderId: room.folders?.[1]?.id ?? 0 };
    return {
      room,
      ...useSubscribeToRoom({ roomId: KITCHEN }),
      ...useUnsubscribeFromRoom({ roomId: KITCHEN }),
      ...useSubscribeToFolder(folder),
      ...useUnsubscribeFromFolder(folder),
    };
  });
  // The room's own state, then one value for each folder: four values mean a room with three
  // folders.
  const shown = () => [
    page.current.room.isSubscribed,
    ...(page.current.room.folders?.map(({ subscribed }) => subscribed) ?? []),
  ];
  // With `no-cache`, the answer isn't written to the cache either. Otherwise it would correct what
  // the hooks show and hide a wrong cache update.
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

  // The order matters, as a step starts from the state that the previous one left. Leaving one
  // folder turns off the room but not the other two folders, and subscribing to it again completes
  // the set, which turns the room on. After `unsubscribeFromRoom` the same action gives [false,
  // false, true, false], because the other folders are still off.
  for (const [action, expected] of [
    ['unsubscribeFromFolder', [false, true, false, true]],
    ['subscribeToFolder', [true, true, true, true]],
    ['unsubscribeFromRoom', [false, false, false, false]],
    ['subscribeToFolder', [false, false, true, false]],
    ['subscribeToRoom', [true, true, true, true]],
  ] as const) {
    // The first check doesn't wait for the mutation's promise. The second one shows that the
    // response hasn't changed the result, and the third that the server agrees.
    const answered = page.current[action]();
    await expect.poll(shown).toEqual(expected);
    await answered;
    expect(shown()).toEqual(expected);
    expect(await onServer()).toEqual(expected);
  }
});

test('a room that the member has left disappears from every list, despite late responses', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  // Three views of the same membership: the room itself, the member's rooms and the list on her
  // profile. Leaving has to reach them all.
  const page = await ines.use(() => ({
    room: useRoom({ roomId: KITCHEN }).data,
    rooms: useRooms().data.map(({ id }) => id),
    own: useRoomList({ userId: String(INES), type: '' }).roomList?.map(({ id }) => id),
    ...useJoinRoom({ roomId: KITCHEN }),
    ...useLeaveRoom({ roomId: String(KITCHEN) }),
  }));
  await expect.poll(() => page.current.rooms).toContain(KITCHEN);
  await expect.poll(() => page.current.own).toContain(KITCHEN);

  // Kept before the spy takes its place, as the mock would otherwise call itself.
  const send = window.fetch;
  let deliver: () => void = () => undefined;
  // The executor runs at once, so `deliver` is the real resolver before the first request.
  const delivery = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  // The request goes out without delay and only its response is held back, so the list in it is
  // from before the member leaves.
  const fetch = vi.spyOn(window, 'fetch').mockImplementation(async (...request) => {
    const answer = await send(...request);
    // Matches neither `op=GetRoom` nor `op=GetRoomList`, so those responses pass.
    if (String(request[0]).includes('op=GetRooms')) await delivery;
    return answer;
  });
  // Not awaited here: it can't settle before `deliver` is called.
  const late = ines.client.query({
    query: GET_ROOMS,
    variables: { visibility: RoomsVisibility.all },
    fetchPolicy: 'network-only',
  });
  // Fetched after the list, so that the list is older.
  await ines.client.query({ query: GET_ROOM, variables: { roomId: KITCHEN }, fetchPolicy: 'network-only' });
  await page.current.leaveRoom();
  await expect.poll(() => page.current.rooms).not.toContain(KITCHEN);
  await expect.poll(() => page.current.own).not.toContain(KITCHEN);
  // The room stays readable after leaving, just without the membership.
  expect(page.current.room.isMember).toBe(false);
  // Now the old list arrives, with the room still in it. Both the result of that query and the
  // list on screen must leave the room out.
  deliver();
  expect((await late).data?.getRooms.map(({ id }) => id)).not.toContain(KITCHEN);
  expect(page.current.rooms).not.toContain(KITCHEN);
  fetch.mockRestore();

  // Whatever keeps the room out of late responses must end when the member joins again.
  await page.current.joinRoom();
  await expect.poll(() => page.current.rooms).toContain(KITCHEN);
});

test("an owner of one room isn't shown as the owner of another", async ({ organisation }) => {
  const greta = await organisation.signIn('greta');
  const page = await greta.use(() => ({
    rooms: [useRoom({ roomId: KITCHEN }).data, useRoom({ roomId: KITCHEN + 1 }).data],
    ...useSetMemberAsRoomOwner({ roomId: KITCHEN }),
  }));
  // One pair per room: the flag on Ines's entry among the members, and whether the administrators
  // include her. She has the same id in both rooms, so a flag cached by that id alone would show
  // up in room 6 as well as in room 5.
  const isOwner = () =>
    page.current.rooms.map(({ members, admins }) => [
      members?.find(({ id }) => id === INES)?.isRoomAdmin,
      admins?.some(({ id }) => id === INES),
    ]);
  // Waits for both rooms too, since a missing list gives undefined instead of false.
  await expect.poll(isOwner).toEqual([
    [false, false],
    [false, false],
  ]);
  await page.current.setMemberAsRoomOwner({ userId: INES, isAdmin: true });
  await expect.poll(isOwner).toEqual([
    [true, true],
    [false, false],
  ]);
});

test('the home feed drops the posts of a hidden room', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  // The room comes from a post in the feed, so that hiding it has something to remove. It is
  // looked up first because the hooks below take its id.
  const { data } = await ines.client.query({ query: GET_POST_LIST, variables: { input: { type: 'home' } } });
  const roomId = data?.getPostList.postList[0]?.room?.id ?? 0;
  const page = await ines.use(() => ({
    homefeed: useRooms(RoomsVisibility.publicPrivate).data.filter((room) => room.showPostsInHomefeed),
    posts: usePostList({ type: PostListType.home }).postList?.map(({ room }) => room?.id) ?? [],
    counted: useUser().data?.homefeedRoomIds,
    ...useSetHideRoomPostsFromHomefeed({ roomId }),
    ...useSetShowRoomPostsInHomefeed({ roomId }),
  }));
  await expect.poll(() => page.current.posts).toContain(roomId);
  // The setting is kept in two places, as a flag on the room and as an id on the member's own
  // record. Both must follow a change.
  const shown = () => [
    page.current.homefeed.some(({ id }) => id === roomId),
    page.current.counted?.includes(roomId),
  ];
  await expect.poll(shown).toEqual([true, true]);
  page.current.setHideRoomPostsFromHomefeed();
  await expect.poll(shown).toEqual([false, false]);
  // An empty feed also lacks the room's posts, so the length check keeps a list that is still
  // loading from passing.
  await expect.poll(() => page.current.posts.length > 0 && !page.current.posts.includes(roomId)).toBe(true);
  page.current.setShowRoomPostsInHomefeed();
  await expect.poll(shown).toEqual([true, true]);
});

test('a new chat belongs to the member who started it', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const page = await ines.use(() => ({
    chats: useRooms().data,
    others: useRooms(RoomsVisibility.publicPrivate).data.map(({ name }) => name),
    administered: useUser().data?.roomsIdsAdminOf,
    ...useCreateChatRoom(),
  }));
  // This list must have loaded before the check that it lacks the chat, because it is an empty
  // array until then.
  await expect.poll(() => page.current.others).toContain('All Hands');
  // Ids can be strings or numbers. Ines isn't in the list but becomes a member, hence the three
  // ids below.
  const { data } = await page.current.createChatRoom(false, 'Picnic', ['5', 6]);
  const id = data?.createChatRoom.id;
  await expect.element(browser.getByText('Picnic has been created')).toBeVisible();
  await expect.poll(() => page.current.chats.map((chat) => chat.id)).toContain(id);
  const chat = await ines.client.query({ query: GET_ROOM, variables: { roomId: id ?? 0 } });
  // Sorting without a comparator compares ids as text, which gives the right order for single
  // digits.
  expect(chat.data?.getRoom?.members.map((member) => member.id).sort()).toEqual([INES, 5, 6]);
  await expect.poll(() => page.current.administered).toContain(id);
  expect(page.current.others).not.toContain('Picnic');

  // Without a name of its own, the chat still gets one in the response.
  const { data: again } = await page.current.createChatRoom(true, '', [2]);
  expect(again?.createChatRoom.name).toBe('Tomas Lindqvist');
});

test("only a room's administrators can change it", async ({ organisation }) => {
  // These two run operations without hooks, and a refused operation rejects.
  const ines = await organisation.colleague('ines');
  const greta = await organisation.colleague('greta');
  // Ines can't see this room, so its id has to come from Greta's list.
  const { getRooms } = await greta.run(GET_ROOMS, {});
  const boatyard = getRooms.find(({ name }) => name === 'Boatyard')?.id ?? 0;
  // Five changes to a room where Ines is no administrator, then two requests for a room that she
  // has no access to.
  const refused = [
    ines.run(ADD_MEMBERS_TO_ROOM, { input: { roomId: KITCHEN, userIds: [INES] } }),
    ines.run(REMOVE_MEMBER_FROM_ROOM, { input: { roomId: KITCHEN, userId: 2 } }),
    ines.run(SET_MEMBER_AS_ROOM_OWNER, { input: { roomId: KITCHEN, userId: INES, isAdmin: true } }),
    ines.run(EDIT_ROOM_NAME, { input: { roomId: KITCHEN, name: 'Mine' } }),
    ines.run(DELETE_ROOM, { roomId: KITCHEN }),
    ines.run(JOIN_ROOM, { roomId: boatyard }),
    ines.run(GET_ROOM_USERS_CSV, { roomId: boatyard }),
  ];
  // A fulfilled entry has no `reason`, so an operation that went through fails the match.
  for (const answer of await Promise.allSettled(refused)) {
    expect(answer).toMatchObject({ reason: { message: expect.stringMatching(/owners|access/) } });
  }
  // Reading a room without access gives null, whereas joining it or exporting its members is an
  // error.
  expect((await ines.run(GET_ROOM, { roomId: boatyard })).getRoom).toBeNull();

  // The name is stored without the spaces around it, and the other member reads the new one.
  await greta.run(EDIT_ROOM_NAME, { input: { roomId: KITCHEN, name: ' Galley ' } });
  expect((await ines.run(GET_ROOM, { roomId: KITCHEN })).getRoom?.name).toBe('Galley');
  await greta.run(DELETE_ROOM, { roomId: KITCHEN });
  expect((await ines.run(GET_ROOM, { roomId: KITCHEN })).getRoom).toBeNull();
});

test('the member list can be exported by members who may see the room', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const page = await ines.use(useRoomUsersCSV);
  // Nothing is requested before the first call, so this is the hook's empty default.
  expect(page.current.data).toEqual([]);
  const first = await page.current.getRoomUsersCSV({ roomId: String(KITCHEN) });
  const file = await fetch(first.getRoomUsersCSV);
  expect(file.headers.get('content-type')).toContain('text/csv');
  expect(await file.text()).toContain('"Ines Moreau","ines@harbourpine.example","Member",""');
  // The same variables give another URL, so the second answer isn't a cached one.
  const second = await page.current.getRoomUsersCSV({ roomId: String(KITCHEN) });
  expect(second).not.toEqual(first);
  // Replaces just the eight characters before `/members`. The rest of the URL is unchanged, so the
  // 404 depends on that part.
  expect((await fetch(first.getRoomUsersCSV.replace(/\w{8}\/members/, 'deadbeef/members'))).status).toBe(404);
});

test('a member whose removal is rejected returns to their place in the list', async ({ organisation }) => {
  const greta = await organisation.signIn('greta');
  const page = await greta.use(() => ({
    room: useRoom({ roomId: KITCHEN }).data,
    list: useUserList({ id: KITCHEN, filters: {} }).userList?.map(({ id }) => id) ?? [],
    ...useRemoveMemberFromRoom({ roomId: String(KITCHEN) }),
    ...useAddMembersToRoom({ roomId: KITCHEN }),
  }));
  // Both the list and the room must have loaded before their values are copied below.
  await expect.poll(() => page.current.list.length).toBeGreaterThan(10);
  await expect.poll(() => page.current.room.totalMembers).toBeGreaterThan(10);
  const before = page.current.list;
  // The fifth of more than ten, so that a return to the start or the end of the list would be
  // noticed.
  const memberId = before[4] ?? 0;
  const all = page.current.room.totalMembers ?? 0;

  let breakOff: () => void = () => undefined;
  // Requests hang until `breakOff` rejects them, which leaves time to see the list without the
  // member. `breakOff` does nothing until a request has been made.
  const fetch = vi.spyOn(window, 'fetch').mockImplementation(
    () =>
      new Promise((_, reject) => {
        breakOff = () => reject(new Error('Offline'));
      }),
  );
  // Turns the rejection into text for the check below. The handler is attached at once, so the
  // rejection doesn't count as unhandled in the meantime.
  const refusal = page.current.removeMemberFromRoom(memberId).catch(String);
  await expect.poll(() => page.current.list).not.toContain(memberId);
  breakOff();
  expect(await refusal).toContain('can’t be reached');
  // Compares the order as well as the ids.
  await expect.poll(() => page.current.list).toEqual(before);
  fetch.mockRestore();

  // The same removal with the real network: the total falls by one, and the others keep their
  // order.
  await page.current.removeMemberFromRoom(memberId);
  await expect.poll(() => page.current.room.totalMembers).toBe(all - 1);
  expect(page.current.list).toEqual(before.filter((id) => id !== memberId));
  await page.current.addMembersToRoom([{ typeSpecificProps: { id: memberId } }]);
  await expect.poll(() => page.current.room.members?.some(({ id }) => id === memberId)).toBe(true);
});

test("a profile's report lists the same rooms and courses as the profile", async ({ organisation }) => {
  const greta = await organisation.signIn('greta');
  const page = await greta.use(() => ({
    rooms: useRoomList({ userId: GRETA, type: '' }).roomList?.map(({ id }) => id),
    courses: useRoomList({ userId: GRETA, type: RoomListType.completedCourses }).roomList?.map(
      ({ id }) => id,
    ),
    ...useProfileReport(),
  }));
  const { getProfileReport: report } = await page.current.getProfileReport({ userId: String(GRETA) });
  // Two empty lists would be equal as well, and the comparison of the courses would prove nothing.
  expect(report.completedCourses).not.toEqual([]);
  // The hook gives undefined until it has loaded, so the poll goes on until then. The order must
  // match too.
  await expect.poll(() => page.current.rooms).toEqual(report.sharedRooms.map(({ loop_id }) => loop_id));
  await expect
    .poll(() => page.current.courses)
    .toEqual(report.completedCourses.map(({ loop_id }) => loop_id));
  expect(report.attendedEvents[0]).toMatchObject({
    title: expect.any(String),
    start_datetime: expect.any(Number),
  });
});

test('an administrator can rename a help desk, set its email address and delete it', async ({
  organisation,
}) => {
  const greta = await organisation.signIn('greta');
  const rooms = await greta.client.query({ query: GET_ROOMS, variables: {} });
  const roomId = rooms.data?.getRooms.find(({ name }) => name === 'IT Help Desk')?.id ?? 0;
  // The room is read first, because the email hook needs the id of its first folder.
  const page = await greta.use(() => {
    const { data: room } = useRoom({ roomId });
    return {
      room,
      names: useRooms().data.map(({ name }) => name),
      isAdmin: useIsRoomAdmin({ roomId }),
      ...useLazyRoom(),
      ...useEditRoomName({ roomId }),
      ...useSetInboundHelpDeskEmail({ roomId, folderId: String(room.folders?.[0]?.id) }),
      ...useDeleteRoom({ roomId: String(roomId) }),
    };
  });
  // Before the room has loaded, the folder id passed to the email hook is the text "undefined", so
  // the mutations have to wait for this.
  await expect.poll(() => page.current.room.folders?.length).toBe(2);
  await expect.poll(() => page.current.isAdmin).toBe(true);
  const addresses = () => page.current.room.folders?.map((folder) => folder.typeSpecificProps?.inboundEmail);
  // Not an email address: the change is undone with a message, and both folders keep what they
  // had.
  page.current.setInboundEmail('nobody');
  await expect.element(browser.getByText('Your changes have been reverted.')).toBeVisible();
  expect(addresses()).toEqual(['', '']);
  // Changes the first folder and leaves the second alone.
  page.current.setInboundEmail('it@harbourpine.example');
  await expect.poll(addresses).toEqual(['it@harbourpine.example', '']);

  await page.current.editRoomName('Computers');
  await expect.poll(() => page.current.names).toContain('Computers');
  await page.current.deleteRoom();
  await expect.poll(() => page.current.names).not.toContain('Computers');
  // The deleted room is gone from the list, but `getRoom` still resolves to a room with its id.
  expect(await page.current.getRoom({ roomId: String(roomId) })).toMatchObject({ getRoom: { id: roomId } });
});

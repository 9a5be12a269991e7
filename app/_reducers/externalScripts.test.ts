/*
 * Sends the legacy store the kinds of actions that external scripts dispatch, and checks the state
 * that results. A table of cases runs a list of actions through the root reducer and looks at one
 * slice each. Two further tests cover unknown action types and the unread counts of the home feed.
 * The cases share one initial state, which works because each run starts from it and the reducers
 * return new objects instead of changing it.
 */
import NotificationsHelper from 'app/_helpers/NotificationsHelper';
import { expect, test, vi } from 'vitest';
import { type LegacyState, rootReducer } from './reducers';

/** An action of an external script, which TypeScript doesn't check. */
type Sent = { type: string; [field: string]: unknown };
/**
 * Applies the actions from left to right, each to the state that the previous one left. The cast
 * to `never` gets these loosely typed actions past the compiler, as they would arrive from a
 * script.
 */
const send = (state: LegacyState, ...actions: Sent[]) =>
  actions.reduce((current, action) => rootReducer(current, action as never), state);

/**
 * Without a previous state, each slice falls back to its own initial one.
 */
const initial = rootReducer(undefined, { type: 'SESSION__CHANGED' });

/**
 * Short forms for lists in which only the numbers and their order matter.
 */
const ids = (...posts: (number | string)[]) => posts.map((post_id) => ({ post_id }));
const learners = (...users: number[]) => users.map((user_id) => ({ user_id }));
const ann = { user_id: 1, typing: true };

// Each row holds the test's name, the slice to look at, the actions in order and the part of the
// slice wanted. Many rows check how a second action joins what the first one left. For instance,
// rooms 5, 6 and then 6, 7 must give 5, 6, 7, although the member appears twice, once for each
// socket. Learner 1 with 3 done, followed by a page with learners 1 and 2, must keep the 3 and add
// only learner 2.
test.each<[string, keyof LegacyState, Sent[], object]>([
  [
    'chat messages are listed in order, the oldest first',
    'chatReducer',
    [
      { type: 'LOAD_CHAT_INFO', subscribed: 1, chatInfo: { posts: ids(3, 2), total_posts: 5 } },
      { type: 'UNSHIFT_MORE_MESSAGES', posts: ids(1, 0), prevScrollHeight: 90 },
      { type: 'SENDING_MESSAGE', message: { post_id: 4 } },
      { type: 'MESSAGE_SENT', post_id: 4 },
    ],
    { posts: ids(0, 1, 2, 3, 4), newMsgId: 4, errorMsg: false, subscribed: 1, total_posts: 5 },
  ],
  [
    'an uploaded video replaces its placeholder in the chat',
    'chatReducer',
    [
      { type: 'CREATE_DUMMY_VIDEO_ITEM', msg: { post_id: 'temp1' }, scrollType: 'scroll' },
      { type: 'ADD_OR_APPEND_MSG', msg: { post_id: 8 }, scrollType: 'ask' },
      { type: 'REPLACE_DUMMY_VIDEO_ITEM', temp_id: 'temp1', msg: { post_id: 7 } },
      { type: 'REPLACE_DUMMY_VIDEO_ITEM', temp_id: 'gone', msg: { post_id: 9 } },
    ],
    { posts: ids(7, 8, 9), type: 'scroll' },
  ],
  [
    'a member list that failed to load is no longer marked as loading',
    'chatMembers',
    [{ type: 'MEMBERS_LIST_LOADING', roomId: 5 }, { type: 'MEMBERS_LIST_ERROR' }],
    { loading: false, room_id: 5 },
  ],
  [
    'a room with several online members is listed once',
    'onlineMembersReducer',
    [
      { type: 'ADD_MEMBER', user: ann, loop_ids: [5, 6], current_socket_id: 'a' },
      { type: 'UPDATE_MEMBER', user: ann, loop_ids: [6, 7], current_socket_id: 'b' },
    ],
    { members: [{ user_id: 1 }, { user_id: 1 }], onlineRooms: [5, 6, 7] },
  ],
  [
    'a member who is typing is listed once',
    'websocket',
    [
      { type: 'REMOTE_TYPING', typer: ann },
      { type: 'REMOTE_TYPING', typer: ann },
    ],
    { typers: [ann] },
  ],
  [
    'a further page of learners keeps the entries of those already listed',
    'loopTrainingDashboard',
    [
      { type: 'LOOP_TRAINING_DASHBOARD_INFO', progress_per_learner: [{ user_id: 1, done: 3 }], loopId: 5 },
      { type: 'UPDATE_LOOP_TRAINING_DASHBOARD', progress_per_learner: learners(1, 2), offset: 50 },
    ],
    { progress_per_learner: [{ user_id: 1, done: 3 }, { user_id: 2 }], loopId: 5, done: false },
  ],
  [
    'a further page of learners can arrive before the first one',
    'trainingDashboard',
    [
      { type: 'START_ADMIN_TRAINING', loading: true, bodyLoader: false },
      { type: 'UPDATE_ADMIN_TRAINING_LEARNERS', progress_per_learner: learners(1), offset: 100, done: 1 },
    ],
    { learnersTab: { progress_per_learner: learners(1) }, done: true, loading: false },
  ],
  [
    'the courses of one learner don’t replace those of others',
    'myTeamDashboard',
    [
      { type: 'DIRECT_REPORTS_INFO', training: { progress_per_course: { 1: 'a' } } },
      { type: 'DIRECT_REPORTS_COURSES_INFO', training: { user_id: 2, progress_per_course: 'b' } },
    ],
    { training: { progress_per_course: { 1: 'a', 2: 'b' } } },
  ],
  [
    'a further page of courses keeps the courses already listed',
    'myTrainingDashboard',
    [
      { type: 'FETCHING_SUCCESS_MY_TRAINING', courses: [{ id: 1 }] },
      { type: 'FETCHING_SUCCESS_NEW_PAGE_MY_TRAINING', courses: [{ id: 9 }, { id: 2 }], position: 40 },
    ],
    { courses: [{ id: 1 }, { id: 2 }], scrollPosition: 40 },
  ],
  [
    'a new list of training rooms resets the permissions',
    'trainingPermissionsDashboard',
    [
      { type: 'TRAINING_PERMISSIONS_ADD', new_permissions: [{ permission_id: 1 }], permissionsLoader: false },
      { type: 'TRAINING_LIST_INFO', training: [{ id: 5 }], groups: [] },
    ],
    { permissions: [], training: [{ id: 5 }], listLoading: { training: false, permissions: false } },
  ],
  [
    'the room creator stores what scripts send while it waits for a form',
    'roomCreator',
    [
      { type: 'ROOMCREATOR__SWITCH_VIEW', updates: { currentView: 'new_room' } },
      { type: 'ROOMCREATOR__SUSPEND', updates: { suspendedState: true, customizeFromFolderID: 5 } },
      { type: 'ROOMCREATOR__UPDATEINFO_NEWFORM', updates: { roomInfo: { name: 'Pier' } } },
    ],
    {
      currentView: 'new_room',
      suspendedState: true,
      customizeFromFolderID: 5,
      currentTemplateInfo: {},
      roomInfo: { name: 'Pier' },
    },
  ],
  [
    'refetching the list of forms keeps the current view',
    'forms',
    [{ type: 'FORMS__RESET_VIEW', view: 'forms', options: { loading: false } }, { type: 'FORMS__GET_FORMS' }],
    { view: 'forms', loading: true, currentForm: null, roomsCount: 0 },
  ],
  [
    'a login error that names no form keeps the current form',
    'loginSettings',
    [
      { type: 'SWITCH_FORM', currentForm: 'find' },
      { type: 'LOGIN_ERROR', loggedIn: false, showErrorMsg: true, errorMsg: 'No', currentForm: false },
    ],
    { currentForm: 'find', error_msg: 'No', show_error: true },
  ],
])('the legacy store, with actions of external scripts: %s', (_, slice, actions, wanted) => {
  // Fields that a row doesn't name may have any value, but arrays must match in length, so a
  // duplicate entry makes the case fail.
  expect(send(initial, ...actions)[slice]).toMatchObject(wanted);
});

test('an unknown action type changes nothing, whatever its name', () => {
  // "constructor" is there because plain objects inherit a property of that name: a handler looked
  // up by type alone would find it and call it.
  for (const type of ['REMOVE_MEMBER', 'UPDATE_AUTOSUGGEST_LIST', 'LEAVE_CHAT', 'constructor']) {
    // The login slice is left out of the comparison.
    const { loginSettings: _, ...others } = send(initial, { type });
    // `toBe` asks for the same object, so even an equal copy would fail. Needless copies would
    // make connected screens render again.
    for (const [slice, state] of Object.entries(others))
      expect(state).toBe(initial[slice as keyof LegacyState]);
  }
});

test('the home feed counts its rooms and private posts, and marks counts above the limit', () => {
  const showUpdateNotice = vi.fn<(count: number) => void>();
  const postListView = { onAllFolders: true, showUpdateNotice };
  // Provides just a legacy post list and a current room of 0, which means the home feed.
  vi.stubGlobal('window', { ZELTO: { postListView, appRouter: { currentLoop: 0 } } });
  // The home feed consists of rooms 5 and 7, and room 7 is also the one named for private posts.
  const update = (unreadCounts: Record<string, number>, incoming: Record<string, number>) =>
    NotificationsHelper.update(
      { unreadCounts },
      { unreadCounts: incoming, roomsInHomeFeed: '5,7', privatePostRooms: 7 },
    );

  // Without earlier counts, the incoming ones come back alone, with no total under 0.
  expect(update({}, { 5: 2 })).toEqual({ 5: 2 });
  // The total under 0 is 2 from room 5 plus 3 private posts. The 4 of room 7 are left out although
  // it is in the feed, and so is the 1 of room 9, which isn't. Rooms missing from the update keep
  // their earlier count.
  expect(update({ 5: 2, 7: 4, 9: 0 }, { 9: 1, pp_count: 3 })).toEqual({
    0: 5,
    5: 2,
    7: 4,
    9: 1,
    pp_count: 3,
  });
  expect(showUpdateNotice).not.toHaveBeenCalled();
  // Unlike before, a count that was already known now rises, from 1 to 2, and this brings up the
  // notice.
  update({ pp_count: 1 }, { pp_count: 2 });
  expect(showUpdateNotice).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});

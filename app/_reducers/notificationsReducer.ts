/*
 * Stores unread counts, leaving it to `NotificationsHelper.update` to work out the new counts.
 */
import { NOTIFICATIONS__UPDATE_COUNTS } from 'app/_actions/notificationActions';
import NotificationsHelper, { type CountUpdates, type UnreadCounts } from 'app/_helpers/NotificationsHelper';
import { tableReducer } from './tableReducer';

const initialState = { halfLife: 0, lastUpdate: 0, unreadCounts: {} as UnreadCounts };

/** Unread counts from the legacy socket. */
export default tableReducer<typeof initialState, { updates: CountUpdates }>(initialState, {
  // The helper receives the whole state, not just the counts; `halfLife` and `lastUpdate` are
  // carried over by the spread.
  [NOTIFICATIONS__UPDATE_COUNTS]: (state, { updates }) => ({
    ...state,
    unreadCounts: NotificationsHelper.update(state, updates),
  }),
});

/*
 * Combines the slice reducers into the root reducer of the store and derives the types of state,
 * dispatch and thunks from them. Each dispatched action reaches all slices, and a slice ignores
 * the types it doesn't know.
 */
import { combineReducers } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { LegacyAction } from './actions';
import { appSettingsReducer } from './appSettingsReducer';
import autoSuggestReducer from './autoSuggestReducer';
import chatMembersReducer from './chatMembersReducer';
import chatReducer from './chatReducer';
import { formBuilderReducer } from './formBuilderReducer';
import loginReducer from './loginReducer';
import loopTicketingDashboardReducer from './loopTicketingDashboardReducer';
import loopTrainingDashboardReducer from './loopTrainingDashboardReducer';
import { modalReducer } from './modalReducer';
import myTeamDashboardReducer from './myTeamDashboardReducer';
import myTrainingReducer from './myTrainingReducer';
import notificationsReducer from './notificationsReducer';
import onlineMembersReducer from './onlineMembersReducer';
import { platformReducer } from './platformReducer';
import { roomCreatorReducer } from './roomCreatorReducer';
import searchReducer from './searchReducer';
import supportRequestReducer from './supportRequestReducer';
import trainingDashboardReducer from './trainingDashboardReducer';
import trainingPermissionsReducer from './trainingPermissionsReducer';
import { userSettingsReducer } from './userSettingsReducer';
import websocketReducer from './websocketReducer';

/**
 * The keys are the names of the slices in the state and can differ from the reducers' names:
 * `forms` holds the state of `formBuilderReducer`. In the shorthand entries, such as
 * `chatReducer`, the import's name is also the slice's name, so renaming it would move the slice.
 */
const reducers = {
  appSettings: appSettingsReducer,
  loginSettings: loginReducer,
  onlineMembersReducer,
  websocket: websocketReducer,
  chatReducer,
  chatMembers: chatMembersReducer,
  modals: modalReducer,
  myTeamDashboard: myTeamDashboardReducer,
  autoSuggest: autoSuggestReducer,
  trainingPermissionsDashboard: trainingPermissionsReducer,
  myTrainingDashboard: myTrainingReducer,
  loopTrainingDashboard: loopTrainingDashboardReducer,
  trainingDashboard: trainingDashboardReducer,
  loopTicketingDashboard: loopTicketingDashboardReducer,
  platform: platformReducer,
  roomCreator: roomCreatorReducer,
  forms: formBuilderReducer,
  supportRequest: supportRequestReducer,
  search: searchReducer,
  notifications: notificationsReducer,
  userSettings: userSettingsReducer,
};

/**
 * Follows the table above, so a new entry there gets its type here without further work; `forms`,
 * for example, becomes `FormsState`.
 */
export type LegacyState = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> };
/**
 * Accepts thunks as well as plain actions. The `undefined` means that thunks get no extra third
 * argument.
 */
export type LegacyDispatch = ThunkDispatch<LegacyState, undefined, LegacyAction>;
/** What the action creators return: an action that can be asynchronous and dispatch others. */
export type Thunk<Result = void> = ThunkAction<Result, LegacyState, undefined, LegacyAction>;

/**
 * Given undefined as the whole state, `combineReducers` passes undefined to each slice, which then
 * falls back to its initial state; the reset below relies on this. A slice must therefore have a
 * default state and never return undefined. The root object is new after each action, because
 * `loginSettings` always changes identity; compare slices, not the root, to detect a change.
 */
const combined = combineReducers(reducers);

/** Resets the store when another member signs in. */
export const rootReducer = (state: LegacyState | undefined, action: LegacyAction) =>
  combined(action.type === 'SESSION__CHANGED' ? undefined : state, action);

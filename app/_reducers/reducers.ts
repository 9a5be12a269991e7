import { combineReducers } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { LegacyAction } from './actions';
import { appSettingsReducer } from './appSettingsReducer';
import { formBuilderReducer } from './formBuilderReducer';
import { modalReducer } from './modalReducer';
import { platformReducer } from './platformReducer';
import { roomCreatorReducer } from './roomCreatorReducer';
import supportRequestReducer from './supportRequestReducer';
import { userSettingsReducer } from './userSettingsReducer';

const reducers = {
  appSettings: appSettingsReducer,
  modals: modalReducer,
  platform: platformReducer,
  roomCreator: roomCreatorReducer,
  forms: formBuilderReducer,
  supportRequest: supportRequestReducer,
  userSettings: userSettingsReducer,
};

export type LegacyState = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> };
export type LegacyDispatch = ThunkDispatch<LegacyState, undefined, LegacyAction>;
/** What the action creators answer: a step, or several around a request. */
export type Thunk<Result = void> = ThunkAction<Result, LegacyState, undefined, LegacyAction>;

const combined = combineReducers(reducers);

/** Nothing of one member's store is left when the next one signs in. */
export const rootReducer = (state: LegacyState | undefined, action: LegacyAction) =>
  combined(action.type === 'SESSION__CHANGED' ? undefined : state, action);

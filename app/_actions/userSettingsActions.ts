/*
 * Turns an object's `user_settings` into a thunk that dispatches them unchanged, even when null or
 * undefined.
 */
import type { Thunk } from 'app/_reducers/reducers';
import type { UserSettings } from 'app/_reducers/userSettingsReducer';

export const updateUserSettings =
  ({ user_settings }: { user_settings?: UserSettings | null }): Thunk =>
  (dispatch) => {
    dispatch({ type: 'USER_SETTINGS__UPDATE', userSettings: user_settings });
  };

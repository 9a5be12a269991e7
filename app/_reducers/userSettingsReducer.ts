/*
 * Merges updates of the member's settings into one flat state, next to a flag and a message for
 * the last failure. An error keeps the settings loaded before it.
 */
import type { LegacyAction } from './actions';

/** The signed-in member, as the legacy screens know them. */
export interface UserSettings {
  user_id?: number;
  alias?: string;
  display_user_name?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  profile_post_id?: number;
  user_avatar_src?: string;
  admin_level?: string;
  permissions?: unknown;
}

export interface UserSettingsState extends UserSettings {
  error: boolean;
  errorMessage: string;
}

export type UserSettingsAction =
  | { type: 'USER_SETTINGS__UPDATE'; userSettings?: UserSettings | null }
  | { type: 'USER_SETTINGS__ERROR'; errorMessage: string };

const initialState: UserSettingsState = { error: false, errorMessage: '' };

export function userSettingsReducer(state = initialState, action: LegacyAction): UserSettingsState {
  switch (action.type) {
    case 'USER_SETTINGS__UPDATE':
      // Spreading null or undefined adds nothing, and a partial update keeps the other settings.
      // The old errorMessage stays too, so error tells whether there is a current failure.
      return { ...state, ...action.userSettings, error: false };
    case 'USER_SETTINGS__ERROR':
      return { ...state, errorMessage: action.errorMessage, error: true };
    default:
      return state;
  }
}

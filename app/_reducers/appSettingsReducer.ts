/*
 * Holds the tenant's settings, the translations and the language choice, along with the progress
 * of fetching them. A fetch sets the loading flag, and its success or error clears it; the
 * settings already held stay usable meanwhile and after an error.
 */
import type { AppSettings } from 'app/types/appSettings';
import { toMerged } from 'es-toolkit';
import type { LegacyAction } from './actions';

export interface AppSettingsState {
  app_settings: AppSettings;
  language_map: Record<string, string>;
  loading: boolean;
  error: unknown;
  user_language_code?: string;
  available_languages?: object[];
  user_combined_code?: string;
}

export type AppSettingsAction =
  | { type: 'FETCH_APPSETTINGS_BEGIN' }
  | ({ type: 'FETCH_APPSETTINGS_SUCCESS'; appSettings: AppSettings } & Partial<
      Omit<AppSettingsState, 'app_settings' | 'loading' | 'error'>
    >)
  | { type: 'FETCH_APPSETTINGS_ERROR'; error: unknown };

const initialState: AppSettingsState = { app_settings: {}, language_map: {}, loading: false, error: null };

export function appSettingsReducer(state = initialState, action: LegacyAction): AppSettingsState {
  switch (action.type) {
    case 'FETCH_APPSETTINGS_BEGIN':
      return { ...state, loading: true, error: null };
    case 'FETCH_APPSETTINGS_SUCCESS': {
      // The action's type is taken out so that it doesn't end up in the state.
      const { type: _, appSettings: app_settings, ...others } = action;
      // Empty fields are dropped, so a response without a language keeps the earlier one.
      const updates = Object.entries({ app_settings, ...others }).filter(([, value]) => value);
      // Merges deeply into a copy: { a: 1, b: 2 } updated with { b: 3 } gives { a: 1, b: 3 }. A
      // setting missing from the response therefore keeps its old value.
      return toMerged({ ...state, loading: false }, Object.fromEntries(updates));
    }
    case 'FETCH_APPSETTINGS_ERROR':
      return { ...state, loading: false, error: action.error };
    default:
      return state;
  }
}

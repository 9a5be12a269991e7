import { withoutNulls } from 'app/_helpers/withoutNulls';
import type { AppTheme } from 'app/theme/defaultTheme';
import { type ThemeSettings, translateThemeSettings } from 'app/theme/utils';
import type { AppSettings } from 'app/types/appSettings';

/** The configuration of the app that the client talks to; every load replaces it whole. */
export interface LoadedSettings {
  app: AppSettings;
  availableLanguages?: { code: string; language: string; region: string }[];
  theme: AppTheme;
  languageMap?: Record<string, string>;
  userLanguageCode?: string;
  /** Whether the server answered as to a signed-in member. */
  isAuthenticatedVersion: boolean;
}

/** The server's answer, as far as the client reads it. */
export interface SettingsResponse {
  app_settings?: AppSettings | null;
  available_languages?: LoadedSettings['availableLanguages'];
  theme_settings?: ThemeSettings;
  language_map?: Record<string, string>;
  user_combined_code?: string;
  user_settings?: object | null;
}

export function isAuthenticatedAnswer({ user_settings }: SettingsResponse) {
  return Object.keys(user_settings ?? {}).length > 0;
}

export function toLoadedSettings(answer: SettingsResponse): LoadedSettings {
  const response = withoutNulls(answer);
  return {
    app: response.app_settings ?? {},
    availableLanguages: response.available_languages,
    theme: translateThemeSettings(response),
    languageMap: response.language_map,
    userLanguageCode: response.user_combined_code,
    isAuthenticatedVersion: isAuthenticatedAnswer(response),
  };
}

/*
 * Converts the server's settings response into the form that the client works with.
 * `toLoadedSettings` renames the fields, builds the theme and records whether the response belongs
 * to a signed-in member.
 */
import { withoutNulls } from 'app/_helpers/withoutNulls';
import type { AppTheme } from 'app/theme/defaultTheme';
import { type ThemeSettings, translateThemeSettings } from 'app/theme/utils';
import type { AppSettings } from 'app/types/appSettings';

/** The tenant's configuration. Each load replaces all of it. */
export interface LoadedSettings {
  app: AppSettings;
  availableLanguages?: { code: string; language: string; region: string }[];
  theme: AppTheme;
  languageMap?: Record<string, string>;
  userLanguageCode?: string;
  /** Whether the settings are those for signed-in members. */
  isAuthenticatedVersion: boolean;
}

/** The parts of the server's response that the client reads. */
export interface SettingsResponse {
  app_settings?: AppSettings | null;
  available_languages?: LoadedSettings['availableLanguages'];
  theme_settings?: ThemeSettings;
  language_map?: Record<string, string>;
  user_combined_code?: string;
  user_settings?: object | null;
}

/**
 * Judged by content, not by presence: missing, null and {} all give false, and a single key is
 * enough for true.
 */
export function isAuthenticatedResponse({ user_settings }: SettingsResponse) {
  return Object.keys(user_settings ?? {}).length > 0;
}

/**
 * Returns a new object on each call. `SettingsProvider` relies on that identity to notice newer
 * settings, so a shared or cached object would keep an old preview alive.
 */
export function toLoadedSettings(settings: SettingsResponse): LoadedSettings {
  const response = withoutNulls(settings);
  return {
    app: response.app_settings ?? {},
    availableLanguages: response.available_languages,
    theme: translateThemeSettings(response),
    languageMap: response.language_map,
    userLanguageCode: response.user_combined_code,
    isAuthenticatedVersion: isAuthenticatedResponse(response),
  };
}

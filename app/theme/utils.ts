/*
 * Turns the tenant's branding into a complete theme. It chooses one source of colors, parses them
 * with a fallback, derives the text colors from them and lays the result over `DEFAULT_THEME`,
 * which supplies everything that branding can't change. Dark mode and the contrast of backgrounds
 * aren't handled here.
 */
import { interpretColor } from 'app/_helpers/interpretColor';
import type { AppSettings } from 'app/types/appSettings';
import {
  type AppTheme,
  DEFAULT_NEUTRAL,
  DEFAULT_PRIMARY_COLOR,
  DEFAULT_THEME,
  type NeutralScale,
} from './defaultTheme';
import { textColorsOf } from './textColors';

export interface ThemeSettings {
  color: { primary?: string; secondary?: string; neutral?: NeutralScale };
}

/**
 * Falls back on an invalid color, so that a typo in the branding doesn't lock everybody out, including the
 * administrator.
 */
function readColor(text: string | undefined, fallback: string) {
  try {
    return interpretColor(text ?? fallback);
  } catch {
    return interpretColor(fallback);
  }
}

/** Builds the theme from the tenant's branding. */
export function translateThemeSettings(response: {
  theme_settings?: ThemeSettings;
  app_settings?: AppSettings | null;
}): AppTheme {
  const { theme_color_a, theme_color_b } = response.app_settings ?? {};
  // The sources aren't mixed: once `theme_settings` has a `color`, the colors in `app_settings`
  // are ignored, even if `primary` is missing there.
  const colors = response.theme_settings?.color ?? { primary: theme_color_a, secondary: theme_color_b };
  // Shades that the tenant leaves out keep their default. Spreading `false` or `undefined` adds
  // nothing.
  const neutral = { ...DEFAULT_NEUTRAL, ...('neutral' in colors && colors.neutral) };
  const primary = readColor(colors.primary, DEFAULT_PRIMARY_COLOR);
  // Stays null without a secondary color, so that `derived` uses the primary one. An invalid
  // secondary color becomes the primary one too.
  const secondary = colors.secondary ? readColor(colors.secondary, primary.hexString) : null;
  const derived = secondary ?? primary;
  const { white } = DEFAULT_THEME.color;
  return {
    ...DEFAULT_THEME,
    color: {
      ...DEFAULT_THEME.color,
      ...textColorsOf({
        primary: primary.hexString,
        derivedSecondary: derived.hexString,
        neutral,
        white,
      }),
      primary: primary.hexString,
      primaryText: primary.contrast,
      secondary: secondary?.hexString ?? '',
      derivedSecondary: derived.hexString,
      derivedSecondaryText: derived.contrast,
      neutral,
      sidebar: neutral[600],
      sidebarSelected: neutral[400],
    },
  };
}

/*
 * Defines the context through which components read the tenant's settings, and the hooks for
 * reading it. `settings` includes a color preview, while `savedSettings` doesn't.
 */
import type { NeutralScale } from 'app/theme/defaultTheme';
import { createContext, useContext } from 'react';
import type { LoadedSettings } from './loadedSettings';

export interface PreviewSettings {
  primaryColor: string;
  secondaryColor: string;
  customNeutralPalette: NeutralScale;
}

export interface SettingsContextValue {
  settings: LoadedSettings;
  /** The settings without a preview. */
  savedSettings: LoadedSettings;
  /** Refetches the settings. Never rejects. */
  refetch: () => Promise<void>;
  /** Previews other colors until they are saved or reverted. */
  setPreviewSettings: (preview: PreviewSettings) => void;
  isPreview: boolean;
  revertPreview: () => void;
}

const SETTINGS_SETUP_ERROR_TEXT =
  'You need to set up SettingsProvider in Root Application and handle Loading and Error states';

/**
 * Null by default, so that `useSettings` can tell a missing provider and throw instead of
 * returning empty settings.
 */
export const SettingsContext = createContext<SettingsContextValue | null>(null);

export function useSettings() {
  const value = useContext(SettingsContext);
  if (!value?.settings) throw new Error(SETTINGS_SETUP_ERROR_TEXT);
  return value;
}

/**
 * Like `useSettings`, these two throw outside a provider. The theme is the previewed one while a
 * preview applies.
 */
export const useAppSettings = () => useSettings().settings.app;
export const useThemeSettings = () => useSettings().settings.theme;

/*
 * Packs the chosen branding into a form, because images can't travel as JSON, and posts it while
 * tracking loading.
 */
import { getRestClient } from 'app/_helpers/restClient';
import type { NeutralScale } from 'app/theme/defaultTheme';
import { useCallback, useState } from 'react';

interface PickedColor {
  /** Six digits, without a number sign. */
  hex: string;
}

export interface Branding {
  primaryColor?: PickedColor;
  secondaryColor?: PickedColor | null;
  appIconFile?: File | null;
  appLogoFile?: File | null;
  neutralPalette?: NeutralScale;
}

function toForm({ primaryColor, secondaryColor, appIconFile, appLogoFile, neutralPalette }: Branding) {
  const form = new FormData();
  if (primaryColor) form.append('theme_color', primaryColor.hex);
  // Sent even when empty, unlike the other fields, which are left out if nothing was chosen.
  form.append('secondary_theme_color', secondaryColor?.hex ?? '');
  if (appIconFile) form.append('app_icon', appIconFile);
  if (appLogoFile) form.append('app_logo', appLogoFile);
  if (neutralPalette) {
    // The palette is sent along with its primary color. With hex 268FCE, `theme_color` is 268FCE,
    // but the JSON has #268FCE.
    if (!primaryColor) throw new Error('A palette needs a primary color.');
    const color = {
      primary: `#${primaryColor.hex}`,
      secondary: secondaryColor ? `#${secondaryColor.hex}` : '',
      neutral: neutralPalette,
    };
    form.append('theme_settings', JSON.stringify({ color }));
  }
  return form;
}

/** Saves the tenant's colors and images. Rejects if the server refuses them. */
export function useSaveThemeSettings() {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const saveThemeSettings = useCallback(async (branding: Branding) => {
    setLoading(true);
    try {
      // `toForm` runs inside the try, so a palette without a primary color rejects and sets
      // `error` just like a refused request.
      await getRestClient().post('/spinup.json', toForm(branding));
    } catch (failure) {
      setError(true);
      throw failure;
    } finally {
      setLoading(false);
    }
  }, []);
  return { saveThemeSettings, loading, error };
}

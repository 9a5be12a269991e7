/*
 * Merges the page's colors with the newest settings before saving them, so that a colleague's
 * change isn't undone by a page that was loaded earlier. The merge compares three versions: the
 * one the page started from, the edited one and the one fetched just before the save. Images are
 * passed on without merging.
 */
import { byPart } from 'app/_helpers/mergeVersions';
import { takeSettings } from 'app/graphql/hooks/settings/fetchSettings';
import { type LoadedSettings, toLoadedSettings } from 'app/graphql/hooks/settings/loadedSettings';
import {
  type Branding,
  useSaveThemeSettings,
} from 'app/graphql/hooks/settings/mutations/useSaveThemeSettings';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useRef, useState } from 'react';

/**
 * Primary, second and neutral colors are merged separately. If the page started with 111111 and
 * left it, but a colleague has saved 222222, then 222222 is kept.
 */
const mergeColors = byPart<ReturnType<typeof readColors>>();

/** Saves the page's colors, except where only a colleague has changed them since the page loaded. */
export function useSaveMergedTheme() {
  const { saveThemeSettings: save } = useSaveThemeSettings();
  const [loading, setLoading] = useState(false);
  const { savedSettings } = useSettings();
  // The ref keeps the value of the first render, although the argument is evaluated in each one.
  const base = useRef(readColors(savedSettings));

  const mergeAndSave = async (branding: Required<Branding>) => {
    const { primaryColor, secondaryColor, neutralPalette } = branding;
    const edited = {
      primary: primaryColor.hex,
      secondary: secondaryColor?.hex ?? '',
      neutral: neutralPalette,
    };
    const now = readColors(toLoadedSettings(await takeSettings()));
    const { primary, secondary, neutral } = mergeColors({ base: base.current, edited, now });
    await save({
      ...branding,
      primaryColor: { hex: primary },
      secondaryColor: secondary ? { hex: secondary } : null,
      neutralPalette: neutral,
    });
    // Unlike the other colors, the page's palette doesn't change to the saved one.
    base.current = { primary, secondary, neutral: neutralPalette };
  };
  // The loading flag is cleared after a failure too, and the rejection still reaches the caller.
  // The base stays as it was then, so another attempt merges from the same state.
  const saveThemeSettings = (branding: Required<Branding>) => {
    setLoading(true);
    return mergeAndSave(branding).finally(() => setLoading(false));
  };
  return { saveThemeSettings, loading };
}

/**
 * Brings the settings into the form of the edited values: no number sign, and an empty string for
 * a missing second color. Otherwise equal colors would count as changed.
 */
function readColors({ theme }: LoadedSettings) {
  const { primary, secondary, neutral } = theme.color;
  return { primary: primary.slice(1), secondary: secondary?.slice(1) ?? '', neutral };
}

/*
 * Keeps the edited colors, palette and images in state, and compares them with the current theme
 * to tell whether something is modified. Colors start again when the theme's colors change,
 * whereas the palette and the images keep their edits. The guard for unsaved edits recognizes
 * saved values by object identity, so each edit has to create a new object.
 */
import { createColor } from 'app/_components/Branding/colorValue';
import { asWrapper } from 'app/_helpers/asWrapper';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import { useAppSettings, useThemeSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useState } from 'react';
import { type AppPicture, BrandingPageContext } from './BrandingPageContext';

/** Holds the page's edits. They start from the app's current theme, which may be a preview. */
export function BrandingPageContextProvider({ children }: { children: ReactNode }) {
  const { app_icon_url = '', app_logo = '' } = useAppSettings();
  const { primary, secondary, neutral } = useThemeSettings().color;
  const [appIcon, setAppIcon] = useState<AppPicture>({ file: null, url: app_icon_url });
  const [appBanner, setAppBanner] = useState<AppPicture>({ file: null, url: app_logo });
  const [customNeutralPalette, setCustomNeutralPalette] = useState(neutral);

  // Keeps the theme's colors next to the editable ones made from them, so that a later render can
  // notice that the theme has changed.
  const start = () => ({
    primary,
    secondary,
    primaryColor: createColor(primary),
    secondaryColor: secondary ? createColor(secondary) : null,
  });
  // Setting state while rendering makes React render again before the children do. It can't loop,
  // because the new state contains the very colors that the condition compares.
  const [colors, setColors] = useState(start);
  // Resets the colors when a preview starts or ends, or when the theme was changed elsewhere.
  if (colors.primary !== primary || colors.secondary !== secondary) setColors(start());
  const { primaryColor, secondaryColor } = colors;

  const areColorsModified =
    `#${primaryColor.hex}` !== primary || (secondaryColor !== null && `#${secondaryColor.hex}` !== secondary);
  // Keys such as 50 and 700 are serialized in ascending order however the object was built, so
  // only the color values matter here.
  const isPaletteModified = JSON.stringify(customNeutralPalette) !== JSON.stringify(neutral);

  // Holds the objects that were edited; unmodified parts give false or null and are filtered out.
  // Switching off the second color is added here because areColorsModified doesn't cover it.
  const edited = [
    (areColorsModified || Boolean(secondary && !secondaryColor)) && colors,
    isPaletteModified && customNeutralPalette,
    appIcon.file && appIcon,
    appBanner.file && appBanner,
  ].filter((value) => typeof value === 'object' && value !== null);
  // Saved values differ from the current theme until the new one has loaded.
  const [saved, setSaved] = useState<readonly object[]>([]);
  useUnsavedGuard(() => edited.some((value) => !saved.includes(value)));
  return (
    <BrandingPageContext
      value={{
        appIcon,
        setAppIcon,
        appBanner,
        setAppBanner,
        primaryColor,
        // Spreading the current state keeps the theme colors that the edits started from, and
        // gives a new object that isn't among the saved ones.
        setPrimaryColor: (color) => setColors((current) => ({ ...current, primaryColor: color })),
        secondaryColor,
        setSecondaryColor: (color) => setColors((current) => ({ ...current, secondaryColor: color })),
        customNeutralPalette,
        setCustomNeutralPalette,
        isModified: areColorsModified || isPaletteModified,
        // Notes the edits of the render that this function belongs to. An edit made while a save
        // is running is a new object, so the guard still asks about it.
        noteSaved: () => setSaved(edited),
      }}
    >
      {children}
    </BrandingPageContext>
  );
}

export const withBrandingPageProvider = asWrapper(BrandingPageContextProvider);

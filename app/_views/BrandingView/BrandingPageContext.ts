import type { ColorValue } from 'app/_components/Branding/colorValue';
import type { NeutralScale } from 'app/theme/defaultTheme';
import { createContext, useContext } from 'react';

/** An image of the app. */
export interface AppPicture {
  /** Null until another image is chosen. */
  file: File | null;
  url: string;
}

export interface BrandingPageContextValue {
  appIcon: AppPicture;
  setAppIcon: (picture: AppPicture) => void;
  appBanner: AppPicture;
  setAppBanner: (picture: AppPicture) => void;
  primaryColor: ColorValue;
  setPrimaryColor: (color: ColorValue) => void;
  /** Null if the app has only one color. */
  secondaryColor: ColorValue | null;
  setSecondaryColor: (color: ColorValue | null) => void;
  customNeutralPalette: NeutralScale;
  setCustomNeutralPalette: (palette: NeutralScale) => void;
  /** Whether a color or the palette differs from the app's current theme. */
  isModified: boolean;
  /** Must be called after the edits were saved, so that leaving the page doesn't ask about them. */
  noteSaved: () => void;
}

export const BrandingPageContext = createContext<BrandingPageContextValue | null>(null);

export function useBrandingPageContext() {
  const value = useContext(BrandingPageContext);
  if (!value) throw new Error('useBrandingPageContext needs the BrandingPageContextProvider');
  return value;
}

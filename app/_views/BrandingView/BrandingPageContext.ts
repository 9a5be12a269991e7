import type { ColorValue } from 'app/_components/Branding/colorValue';
import type { NeutralScale } from 'app/theme/defaultTheme';
import { createContext, useContext } from 'react';

/** A picture of the app. */
export interface AppPicture {
  /** None until another one is chosen. */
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
  /** Null where the app has only one colour. */
  secondaryColor: ColorValue | null;
  setSecondaryColor: (color: ColorValue | null) => void;
  customNeutralPalette: NeutralScale;
  setCustomNeutralPalette: (palette: NeutralScale) => void;
  /** A colour or the palette differs from those that the app shows. */
  isModified: boolean;
}

export const BrandingPageContext = createContext<BrandingPageContextValue | null>(null);

export function useBrandingPageContext() {
  const value = useContext(BrandingPageContext);
  if (!value) throw new Error('useBrandingPageContext needs the BrandingPageContextProvider');
  return value;
}

import { THEME_ID } from '@mui/material/styles';
import type { AppTheme } from './defaultTheme';

type CreateKitTheme = (theme: AppTheme, isDark: boolean) => object;

const kit: { createTheme: CreateKitTheme } = {
  createTheme: () => {
    throw new Error("Material UI's components need an import of app/theme/kitTheme");
  },
};

export function registerKitTheme(createTheme: CreateKitTheme) {
  kit.createTheme = createTheme;
}

/**
 * Adds Material UI's theme, which its components look up here. No component of the first paint needs it, so its code
 * loads with the first one that does, and the theme is created then.
 */
export function withKitTheme(theme: AppTheme, isDark: boolean): AppTheme {
  let made: object | undefined;
  return Object.defineProperty({ ...theme }, THEME_ID, {
    get: () => {
      made ??= kit.createTheme(theme, isDark);
      return made;
    },
  });
}

import { THEME_ID } from '@mui/material/styles';
import type { AppTheme } from './defaultTheme';

type CreateKitTheme = (theme: AppTheme, isDark: boolean) => object;

const kit: { createTheme: CreateKitTheme } = {
  createTheme: () => {
    throw new Error('What draws a part of the component kit imports app/theme/kitTheme.');
  },
};

export function registerKitTheme(createTheme: CreateKitTheme) {
  kit.createTheme = createTheme;
}

/**
 * The parts of the component kit look here for a theme of their own. No first picture has any, so what makes that theme
 * comes along with them, and the theme is made when the first of them is drawn.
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

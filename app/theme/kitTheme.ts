import { createTheme } from '@mui/material/styles';
import { registerKitTheme } from './withKitTheme';

// The theme of the component kit, which follows the tenant's.
registerKitTheme(({ color, font }, isDark) =>
  createTheme({
    palette: { mode: isDark ? 'dark' : 'light', primary: { main: color.accentText } },
    typography: { fontFamily: font.family },
  }),
);

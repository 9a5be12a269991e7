import { createTheme } from '@mui/material/styles';
import { registerKitTheme } from './withKitTheme';

// Registers Material UI's theme, made from the tenant's.
registerKitTheme(({ color, font }, isDark) =>
  createTheme({
    palette: { mode: isDark ? 'dark' : 'light', primary: { main: color.accentText } },
    typography: { fontFamily: font.family },
  }),
);

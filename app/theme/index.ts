export { useTheme } from './useTheme';
export { withThemeProvider } from './withThemeProvider';

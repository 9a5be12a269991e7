import { ThemeProvider } from '@emotion/react';
import { createTheme, ThemeProvider as KitThemeProvider, THEME_ID } from '@mui/material/styles';
import { asWrapper } from 'app/_helpers/asWrapper';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useMemo } from 'react';
import { useDarkMode } from './DarkModeContext';
import type { AppTheme, NeutralScale } from './defaultTheme';
import styled from './styled';
import { readableOn, textColorsOf, withReadableColors } from './textColors';

/** The surface of cards, and the colour of texts on the sidebar. */
const DARK = '#222222';

/** Turns the grey scale round, so that what was light on dark is dark on light. */
function adjustTheme(theme: AppTheme): AppTheme {
  const { neutral } = theme.color;
  const shades = Object.keys(neutral);
  const colors = Object.values(neutral).reverse();
  const color = {
    ...theme.color,
    white: DARK,
    neutral: Object.fromEntries(
      shades.map((shade, index) => [shade, colors[index]]),
    ) as unknown as NeutralScale,
    sidebar: readableOn([DARK], neutral[300]),
    sidebarSelected: neutral[200],
  };
  return { ...theme, color: { ...color, ...textColorsOf(color) } };
}

/** Gives the tenant's theme, and the component kit a theme of its own that follows it. */
function AppThemeProvider({ children }: { children: ReactNode }) {
  const { theme } = useSettings().settings;
  const [isDark] = useDarkMode() ?? [false];
  const active = useMemo(() => {
    const readable = withReadableColors(theme);
    return isDark ? adjustTheme(readable) : readable;
  }, [isDark, theme]);
  const kitTheme = useMemo(
    () => ({
      [THEME_ID]: createTheme({
        palette: { mode: isDark ? 'dark' : 'light', primary: { main: active.color.accentText } },
        typography: { fontFamily: active.font.family },
        components: { MuiButtonBase: { defaultProps: { disableRipple: true } } },
      }),
    }),
    [isDark, active],
  );
  return (
    <KitThemeProvider theme={kitTheme}>
      <ThemeProvider theme={active}>
        <StyledThemeContainer>{children}</StyledThemeContainer>
      </ThemeProvider>
    </KitThemeProvider>
  );
}

export const withThemeProvider = asWrapper(AppThemeProvider);

const StyledThemeContainer = styled.div`
  width: 100%;
  height: 100%;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

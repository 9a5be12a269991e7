/*
 * Provides the theme for the whole app: the tenant's theme from the settings, made readable,
 * reversed if dark mode is on, and extended with Material UI's. Emotion's context gets the
 * finished object, and the container sets the text color that its content inherits.
 */
import { ThemeContext } from '@emotion/react';
import DefaultPropsProvider from '@mui/material/DefaultPropsProvider';
import { asWrapper } from 'app/_helpers/asWrapper';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useMemo } from 'react';
import { useDarkMode } from './DarkModeContext';
import type { AppTheme, NeutralScale } from './defaultTheme';
import styled from './styled';
import { readableOn, textColorsOf, withReadableColors } from './textColors';
import { withKitTheme } from './withKitTheme';

/** The background of cards and the text color of the sidebar in dark mode. */
const DARK = '#222222';

/** Reverses the gray scale for dark mode. */
function adjustTheme(theme: AppTheme): AppTheme {
  const { neutral } = theme.color;
  const shades = Object.keys(neutral);
  // Keys that are whole numbers come in ascending order, so reversing the values gives 50 the
  // color of 700, 100 that of 600, and so on.
  const colors = Object.values(neutral).reverse();
  // The sidebar's colors come from the scale before its reversal, so the sidebar turns light, with
  // `DARK` as its text color.
  const color = {
    ...theme.color,
    white: DARK,
    neutral: Object.fromEntries(
      shades.map((shade, index) => [shade, colors[index]]),
    ) as unknown as NeutralScale,
    sidebar: readableOn([DARK], neutral[300]),
    sidebarSelected: neutral[200],
  };
  // Computed last, because the text colors depend on the surfaces that were just replaced.
  return { ...theme, color: { ...color, ...textColorsOf(color) } };
}

/** Defaults of Material UI. */
const KIT_DEFAULTS = { MuiButtonBase: { disableRipple: true } };

function AppThemeProvider({ children }: { children: ReactNode }) {
  const { theme } = useSettings().settings;
  // Without a dark mode provider above, the light theme applies.
  const [isDark] = useDarkMode() ?? [false];
  // `withKitTheme` must come last: it adds a property that isn't enumerable, which a later spread
  // would drop. Memoizing also keeps the Material UI theme, once created, until the mode or the
  // settings change.
  const active = useMemo(() => {
    const readable = withReadableColors(theme);
    return withKitTheme(isDark ? adjustTheme(readable) : readable, isDark);
  }, [isDark, theme]);
  return (
    <DefaultPropsProvider value={KIT_DEFAULTS}>
      <ThemeContext value={active}>
        <StyledThemeContainer>{children}</StyledThemeContainer>
      </ThemeContext>
    </DefaultPropsProvider>
  );
}

export const withThemeProvider = asWrapper(AppThemeProvider);

/**
 * Neutral 600 is dark in the normal scale and light in the reversed one, so this suits both modes.
 */
const StyledThemeContainer = styled.div`
  width: 100%;
  height: 100%;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

/*
 * Checks the contrast of the colors that the theme finally draws, after the readability
 * adjustments. The limit of 4.5 is the one that WCAG sets for normal text at level AA.
 */
import { getContrastRatio } from '@mui/material/styles';
import { DEFAULT_NEUTRAL } from 'app/theme/defaultTheme';
import { withReadableColors } from 'app/theme/textColors';
import { translateThemeSettings } from 'app/theme/utils';
import { expect, test } from 'vitest';
import { getHueNeutralPalette, OPTIONS } from './neutralPalettes';

/**
 * Takes the same input as saved theme settings, so a test sees adjusted colors and not the ones it
 * passed in.
 */
const drawn = (primary: string, neutral = DEFAULT_NEUTRAL) =>
  withReadableColors(translateThemeSettings({ theme_settings: { color: { primary, neutral } } })).color;

test('text is readable on every brand color, and a color with enough contrast stays unchanged', () => {
  expect(drawn('#1f6f78').primary).toBe('#1f6f78');
  // Both colors come from the result, because the brand color itself may be adjusted too. The
  // color is passed as the message, to name the failing one.
  for (const color of ['#268fce', '#7e7e7e', '#00d500', '#ff0000', '#ff6600', '#ffff00']) {
    const { primary, primaryText } = drawn(color);
    expect(getContrastRatio(primary, primaryText), color).toBeGreaterThan(4.5);
  }
});

// Runs once per option, with twelve pairs of a dark and a light color each. The custom option
// yields the default palette here.
test.each(OPTIONS)('the dark colors of the palette "$value" are readable on its light ones', ({ value }) => {
  const { neutral, white } = drawn('#1f6f78', getHueNeutralPalette(value));
  for (const dark of [neutral[500], neutral[600], neutral[700]]) {
    for (const light of [white, neutral[50], neutral[100], neutral[200]])
      expect(getContrastRatio(dark, light), `${dark} on ${light}`).toBeGreaterThan(4.5);
  }
});

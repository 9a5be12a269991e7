import { darken, getContrastRatio, getLuminance, lighten } from '@mui/material/styles';
import { interpretColor } from 'app/_helpers/interpretColor';
import type { AppTheme } from './defaultTheme';

type Color = AppTheme['color'];

/** The contrast ratio that text needs. */
const READABLE = 4.5;

/**
 * Darkens or lightens a color until it is readable on all the surfaces, which are either all dark or all light. Tries
 * the other direction if the first one ends too soon.
 */
export function readableOn(surfaces: readonly [string, ...string[]], color: string, least = READABLE) {
  try {
    const directions = getLuminance(surfaces[0]) > 0.5 ? [darken, lighten] : [lighten, darken];
    const steps = Array.from({ length: 20 }, (_, step) => (step + 1) / 20);
    const shades = [color, ...directions.flatMap((shift) => steps.map((step) => shift(color, step)))];
    const isReadable = (shade: string) =>
      surfaces.every((surface) => getContrastRatio(shade, surface) >= least);
    return interpretColor(shades.find(isReadable) ?? shades.at(-1) ?? color).hexString;
  } catch {
    // Returns an invalid color unchanged.
    return color;
  }
}

/** Text colors made from the tenant's colors, which often aren't readable as they are. */
export function textColorsOf({
  primary,
  derivedSecondary,
  neutral,
  white,
}: Pick<Color, 'derivedSecondary' | 'neutral' | 'primary' | 'white'>) {
  const page = [white, neutral[50], neutral[100]] as const;
  return {
    accentText: readableOn(page, primary),
    linkText: readableOn(page, derivedSecondary),
    fadedText: readableOn(page, neutral[400]),
    menuAccent: readableOn([neutral[600]], primary),
  };
}

/**
 * Adjusts a theme so that all text is readable: backgrounds that carry text move away from the text's color, and the
 * dark end of the gray scale moves away from its light end, since each is the other's background.
 */
export function withReadableColors(theme: AppTheme): AppTheme {
  const { primary, primaryText, derivedSecondary, derivedSecondaryText, neutral, white } = theme.color;
  const lightEnd = [white, neutral[50], neutral[100]] as const;
  // Keeps the steps apart, as in the default scale.
  const readable = {
    ...neutral,
    500: readableOn([...lightEnd, neutral[200]], neutral[500]),
    600: readableOn(lightEnd, neutral[600], 7),
    700: readableOn(lightEnd, neutral[700], 10),
  };
  const color = {
    ...theme.color,
    primary: readableOn([primaryText], primary),
    derivedSecondary: readableOn([derivedSecondaryText], derivedSecondary),
    neutral: readable,
    sidebar: readable[600],
    // Rendered blended with the sidebar's color.
    sidebarSelected: readableOn([white], neutral[400], 3.8),
  };
  return { ...theme, color: { ...color, ...textColorsOf(color) } };
}

import { darken, getContrastRatio, getLuminance, lighten } from '@mui/material/styles';
import { interpretColor } from 'app/_helpers/interpretColor';
import type { AppTheme } from './defaultTheme';

type Color = AppTheme['color'];

/** What readers need between a text and its ground. */
const READABLE = 4.5;

/**
 * Darkens or lightens a colour until it can be read on each of the surfaces, which are all dark or all light. On one in
 * between, the direction that seems the right one can come to its end too soon.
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
    // A palette that somebody mistyped stays as it is.
    return color;
  }
}

/** The colours of texts that aren't plain: a tenant's own colour is seldom made to be read. */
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
 * The theme as it is drawn. Whatever colours a tenant has chosen, what bears a text moves away from the text's colour
 * until that can be read, and the dark end of the grey scale from its light end: each is the other's ground, in dark
 * mode the other way round.
 */
export function withReadableColors(theme: AppTheme): AppTheme {
  const { primary, primaryText, derivedSecondary, derivedSecondaryText, neutral, white } = theme.color;
  const lightEnd = [white, neutral[50], neutral[100]] as const;
  // The steps stay apart, as those of the default scale are.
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
    // Drawn mixed with the sidebar's own colour.
    sidebarSelected: readableOn([white], neutral[400], 3.8),
  };
  return { ...theme, color: { ...color, ...textColorsOf(color) } };
}

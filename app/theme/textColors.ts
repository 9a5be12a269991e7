import { darken, getContrastRatio, getLuminance, lighten } from '@mui/material/styles';
import type { AppTheme } from './defaultTheme';

type Color = AppTheme['color'];

/** What readers need between a text and its ground. */
const READABLE = 4.5;

/** Darkens or lightens a colour until it can be read on each of the surfaces, which are all dark or all light. */
function readableOn(surfaces: readonly [string, ...string[]], color: string) {
  try {
    const shift = getLuminance(surfaces[0]) > 0.5 ? darken : lighten;
    const shades = Array.from({ length: 21 }, (_, step) => (step === 0 ? color : shift(color, step / 20)));
    const isReadable = (shade: string) =>
      surfaces.every((surface) => getContrastRatio(shade, surface) >= READABLE);
    return shades.find(isReadable) ?? shades.at(-1) ?? color;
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

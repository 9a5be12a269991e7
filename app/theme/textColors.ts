import { darken, getContrastRatio, getLuminance, lighten } from '@mui/material/styles';
import type { AppTheme } from './defaultTheme';

type Color = AppTheme['color'];

/** What readers need between a text and its ground. */
const READABLE = 4.5;

/**
 * The colours of texts that aren't plain: a tenant's own colour is seldom made to be read, so it is darkened or
 * lightened until it can be, on every surface of the app.
 */
export function textColorsOf({
  primary,
  derivedSecondary,
  neutral,
  white,
}: Pick<Color, 'derivedSecondary' | 'neutral' | 'primary' | 'white'>) {
  const readable = (color: string) => {
    try {
      const shift = getLuminance(white) > 0.5 ? darken : lighten;
      const isReadable = (shade: string) =>
        [white, neutral[50]].every((surface) => getContrastRatio(shade, surface) >= READABLE);
      const shades = Array.from({ length: 20 }, (_, step) => (step === 0 ? color : shift(color, step / 20)));
      return shades.find(isReadable) ?? neutral[600];
    } catch {
      // A palette that somebody mistyped stays as it is.
      return color;
    }
  };
  return {
    accentText: readable(primary),
    linkText: readable(derivedSecondary),
    fadedText: readable(neutral[400]),
  };
}

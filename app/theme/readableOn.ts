import { darken, getContrastRatio, getLuminance, lighten } from '@mui/material/styles';

/** The tenant's colour as it can be read on this surface: lighter on dark ones, darker on light ones where needed. */
export function readableOn(surface: string, color: string) {
  const change = getLuminance(surface) > 0.5 ? darken : lighten;
  let readable = color;
  for (let share = 0.1; share < 1 && getContrastRatio(readable, surface) < 4.5; share += 0.1) {
    readable = change(color, share);
  }
  return readable;
}

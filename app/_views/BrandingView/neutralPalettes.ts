/*
 * Builds neutral palettes from the Material color families and finds the option that a given
 * palette came from. The reverse lookup compares serialized palettes, so it depends on building
 * them the same way each time.
 */
import {
  amber,
  blue,
  blueGrey,
  brown,
  cyan,
  deepOrange,
  deepPurple,
  green,
  grey,
  indigo,
  lightBlue,
  lightGreen,
  lime,
  orange,
  pink,
  purple,
  red,
  teal,
  yellow,
} from '@mui/material/colors';
import { DEFAULT_NEUTRAL, type NeutralScale } from 'app/theme/defaultTheme';

const families = {
  red,
  pink,
  purple,
  deepPurple,
  indigo,
  blue,
  lightBlue,
  cyan,
  teal,
  green,
  lightGreen,
  lime,
  yellow,
  amber,
  orange,
  deepOrange,
  brown,
  grey,
  blueGrey,
};

type Family = keyof typeof families;

const names = Object.keys(families) as Family[];

/**
 * Keeps the order of the families above, between the default and the custom option.
 */
export const OPTIONS = [
  { value: 'default', label: '--default--' },
  ...names.map((name) => ({ value: name, label: `Material - ${name}` })),
  { value: 'custom', label: 'Custom' },
];

export function getHueNeutralPalette(option: string): NeutralScale {
  const hue = families[option as Family];
  // Reached for the default and custom options, which aren't color families; the cast hides this
  // from the type checker.
  if (!hue) return DEFAULT_NEUTRAL;
  // The eight steps skip some Material shades to get darker sooner: step 400 takes shade 500, and
  // step 700 takes shade 900.
  return {
    50: hue[50],
    100: hue[100],
    200: hue[200],
    300: hue[300],
    400: hue[500],
    500: hue[600],
    600: hue[800],
    700: hue[900],
  };
}

const neutralPaletteToColorMap = new Map(
  ['default', ...names].map((name) => [JSON.stringify(getHueNeutralPalette(name)), name]),
);

/** Returns the option that a palette belongs to. */
export const getSelectedColorFromNeutralPalette = (palette: NeutralScale) =>
  neutralPaletteToColorMap.get(JSON.stringify(palette)) ?? 'custom';

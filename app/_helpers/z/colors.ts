import { publishedAppSettings } from 'app/_helpers/zelto';

interface Rgb {
  r: number;
  g: number;
  b: number;
}

const toHex = (channel: number) => Math.round(channel).toString(16).padStart(2, '0');
const withHash = (channels: number[]) => `#${channels.map(toHex).join('')}`;

/** Parses "#268fce" or "268fce". Other texts return black. */
function hexToRGB(color: string): Rgb {
  const [r = 0, g = 0, b = 0] = (color.match(/[0-9a-f]{2}/gi) ?? []).map((part) => Number.parseInt(part, 16));
  return { r, g, b };
}

/** Dark or white text, whichever is readable on the color. */
const getContrast = ({ r, g, b }: Rgb) =>
  Math.round((299 * r + 587 * g + 114 * b) / 1000) > 125 ? '#333' : '#FFF';

const getTextColorFromColor = (color: string) => getContrast(hexToRGB(color));

export const colors = {
  hexToRGB,
  getContrast,
  getTextColorFromColor,
  getTextColorBasedOffThemeA: () => getTextColorFromColor(publishedAppSettings().theme_color_a ?? ''),
  hexToRGBA: (color: string, alpha: number) =>
    `rgba(${[...Object.values(hexToRGB(color)), alpha].join(',')})`,
  /** "rgb(38, 143, 206)" */
  rgbToHex: (color: string) => withHash((color.match(/\d+/g) ?? []).map(Number)),
  /** Makes the color lighter, or darker with a negative factor, relative to each channel. */
  colorLuminance: (color: string, factor = 0) => {
    const digits = color.replace(/[^0-9a-f]/gi, '');
    const { r, g, b } = hexToRGB(digits.length < 6 ? digits.replace(/./g, '$&$&') : digits);
    return withHash([r, g, b].map((channel) => Math.min(255, Math.max(0, channel + channel * factor))));
  },
  /** Mixes the color with white, or with black for a negative share. */
  shadeColor: (color: string, share: number) => {
    const target = share < 0 ? 0 : 255;
    const { r, g, b } = hexToRGB(color);
    return withHash([r, g, b].map((channel) => channel + Math.round((target - channel) * Math.abs(share))));
  },
  /** The number of the avatar color for a text, from 1 to 12. */
  getColorAlpha: (text: unknown) => (typeof text === 'string' && text ? (text.charCodeAt(0) % 12) + 1 : 1),
};

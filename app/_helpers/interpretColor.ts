/** Parses "#rrggbb" or "rgb(r, g, b)" and returns the text color that is readable on it. Throws on anything else. */
export function interpretColor(text: string) {
  const hex = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i.exec(text)?.slice(1);
  const decimal = /^rgba?\(\s*(\d+)[\s,]+(\d+)[\s,]+(\d+)/i.exec(text)?.slice(1);
  const components = hex?.map((part) => Number.parseInt(part, 16)) ?? decimal?.map(Number);
  if (!components || components.some((part) => part > 255)) throw new Error(`Not a color: ${text}`);
  const [red = 0, green = 0, blue = 0] = components;
  const brightness = Math.round((299 * red + 587 * green + 114 * blue) / 1000);
  return {
    rgb: { red, green, blue },
    contrast: brightness > 125 ? '#333333' : '#ffffff',
    hexString: `#${components.map((part) => part.toString(16).padStart(2, '0')).join('')}`,
  };
}

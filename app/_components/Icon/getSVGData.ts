import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { interpretColor } from 'app/_helpers/interpretColor';

/** An icon as a data URL for style rules. The color is written as rgb(), since "#" would end the URL. */
export function getSVGData({ icon, color }: { icon: IconDefinition; color: string }) {
  const { red, green, blue } = interpretColor(color).rgb;
  const outlines = [icon.icon[4]].flat().map((outline) => `<path d="${outline}"/>`);
  const fill = `rgb(${red}, ${green}, ${blue})`;
  return `data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024" fill="${fill}">${outlines.join('')}</svg>`;
}

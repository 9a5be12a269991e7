import { decodeString } from 'app/_helpers/decodeString';

/** The texts of a dropdown's choices, which are stored encoded and separated by commas. */
export const readChoices = (values: unknown) =>
  String(values ?? '')
    .split(',')
    .map(decodeString);

export const writeChoices = (texts: readonly string[]) =>
  texts.map((text) => encodeURIComponent(text).replace(/[.*+?^=!:$'"{}()|[\]/\\]/g, '\\$&')).join(',');

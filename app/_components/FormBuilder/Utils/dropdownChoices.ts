import { decodeString } from 'app/_helpers/decodeString';

/** The labels of a dropdown's options, which are stored encoded and separated by commas. */
export const readChoices = (values: unknown) =>
  String(values ?? '')
    .split(',')
    .map(decodeString);

export const writeChoices = (texts: readonly string[]) =>
  texts.map((text) => encodeURIComponent(text).replace(/[.*+?^=!:$'"{}()|[\]/\\]/g, '\\$&')).join(',');

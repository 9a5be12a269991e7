/** A color that is being edited. */
export interface ColorValue {
  /** The typed text. */
  text: string;
  /** Six digits, without a number sign. Empty if the text isn't a valid color. */
  hex: string;
  error?: 'not_a_color';
}

export function createColor(text: string): ColorValue {
  const digits = /^\s*#?([\da-f]{3}|[\da-f]{6})\s*$/i.exec(text)?.[1]?.toLowerCase();
  if (!digits) return { text, hex: '', error: 'not_a_color' };
  return { text, hex: digits.length === 3 ? digits.replace(/./g, '$&$&') : digits };
}

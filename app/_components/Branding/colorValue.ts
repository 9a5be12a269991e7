/** A colour as it is being picked or typed. */
export interface ColorValue {
  /** As typed. */
  text: string;
  /** Six digits, without a number sign; none while the text is no colour. */
  hex: string;
  error?: 'not_a_color';
}

export function createColor(text: string): ColorValue {
  const digits = /^\s*#?([\da-f]{3}|[\da-f]{6})\s*$/i.exec(text)?.[1]?.toLowerCase();
  if (!digits) return { text, hex: '', error: 'not_a_color' };
  return { text, hex: digits.length === 3 ? digits.replace(/./g, '$&$&') : digits };
}

/** A colour as it is being picked or typed. */
export interface ColorValue {
  /** As typed. */
  text: string;
  /** Six digits, without a number sign; none while the text is no colour. */
  hex: string;
  error?: 'not_a_color';
}

export function createColor(text: string): ColorValue {
  const hex = /^\s*#?([\da-f]{6})\s*$/i.exec(text)?.[1]?.toLowerCase();
  return hex ? { text, hex } : { text, hex: '', error: 'not_a_color' };
}

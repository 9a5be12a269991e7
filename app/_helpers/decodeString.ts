/** Decodes a percent-encoded text. Returns it unchanged if it isn't valid. */
export function decodeString(text: string) {
  try {
    return decodeURIComponent(text.replace(/\\(.)/g, '$1'));
  } catch {
    return text;
  }
}

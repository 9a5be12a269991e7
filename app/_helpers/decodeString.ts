/** Reads a stored text whose special characters were escaped; a text that can't be read so is left as it is. */
export function decodeString(text: string) {
  try {
    return decodeURIComponent(text.replace(/\\(.)/g, '$1'));
  } catch {
    return text;
  }
}

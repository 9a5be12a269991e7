/** Decodes a choice, which forms and posts store percent-encoded and with backslashes before some characters. */
export function choiceText(choice: unknown) {
  const text = String(choice ?? '')
    .trim()
    .replace(/\\/g, '');
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

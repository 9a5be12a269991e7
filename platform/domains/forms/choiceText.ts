/** Reads a choice as its form and posts store it: percent-encoded, with backslashes before some characters. */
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

/** Decodes the HTML entities of stored text such as a title: "Q&amp;A" becomes "Q&A". Returns '' without a text. */
export function decodeEntities(text: string | null | undefined) {
  if (!text?.includes('&')) return text ?? '';
  const field = document.createElement('textarea');
  field.innerHTML = text;
  return field.value;
}

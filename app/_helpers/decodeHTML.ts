/** Titles are stored with character references: "Q&amp;A" is "Q&A" on screen. Tags are left as the text that they are. */
export function decodeHTML(text: string) {
  if (!text.includes('&')) return text;
  const field = document.createElement('textarea');
  field.innerHTML = text;
  return field.value;
}

/** The plain text of one that is stored for HTML, such as a title: "Q&amp;A" reads "Q&A". None is an empty one. */
export function decodeEntities(text: string | null | undefined) {
  if (!text?.includes('&')) return text ?? '';
  const field = document.createElement('textarea');
  field.innerHTML = text;
  return field.value;
}

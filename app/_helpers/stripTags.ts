/** The text content of an HTML string, parsed without running scripts or loading images. */
export function stripTags(html: string) {
  return new DOMParser().parseFromString(html, 'text/html').body.textContent ?? '';
}

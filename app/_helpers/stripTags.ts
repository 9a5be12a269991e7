/** The text of some HTML; none of it runs or loads. */
export function stripTags(html: string) {
  return new DOMParser().parseFromString(html, 'text/html').body.textContent ?? '';
}

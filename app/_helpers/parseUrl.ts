/** Parses a URL, relative to the current page by default. Returns null if it is invalid. */
export function parseUrl(url: string, page = window.location.href) {
  try {
    return new URL(url, page);
  } catch {
    return null;
  }
}

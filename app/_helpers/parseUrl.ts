/** Parses a URL, relative to the current page by default. Returns null if it is invalid. */
export function parseUrl(address: string, page = window.location.href) {
  try {
    return new URL(address, page);
  } catch {
    return null;
  }
}

/** Reads an address as a link on this page would, or on another one; null when it can't be read. */
export function parseAddress(address: string, page = window.location.href) {
  try {
    return new URL(address, page);
  } catch {
    return null;
  }
}

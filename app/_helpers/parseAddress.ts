/** Reads an address as a link on this page would; null when it can't be read. */
export function parseAddress(address: string) {
  try {
    return new URL(address, window.location.href);
  } catch {
    return null;
  }
}

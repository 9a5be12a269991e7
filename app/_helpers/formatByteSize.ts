/**
 * Scales byte counts by powers of 1000, to three significant digits.
 */
const UNITS = ['B', 'kB', 'MB', 'GB', 'TB', 'PB'];

/** "2.5 kB" */
export function formatByteSize(bytes: number) {
  // The lower bound of 1 avoids log10(0), so 0 gives "0 B".
  const step = Math.min(Math.floor(Math.log10(Math.max(bytes, 1)) / 3), UNITS.length - 1);
  return `${Number((bytes / 1000 ** step).toPrecision(3))} ${UNITS[step]}`;
}

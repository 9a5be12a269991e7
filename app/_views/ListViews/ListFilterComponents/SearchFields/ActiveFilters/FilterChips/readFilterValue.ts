/** Formats a filter's value for members. In the search, it is percent-encoded, with "|" between multiple choices. */
export function readFilterValue(value: unknown) {
  const text = String(value)
    .replace(/\|+/g, ' OR ')
    .replace(/^\[(\S+) TO (\S+)\]$/, (_, from, to) => `${openEnd(from)} – ${openEnd(to)}`.trim());
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The open end of a range is stored as "*". */
const openEnd = (end: string) => (end === '*' ? '' : end);

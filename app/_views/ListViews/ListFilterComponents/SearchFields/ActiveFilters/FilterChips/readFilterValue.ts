/** A filter's value as members read it: several choices stand in the address with bars between them, encoded. */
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

/** A range that goes on has a star where it would end. */
const openEnd = (end: string) => (end === '*' ? '' : end);

/** A filter's value as members read it: several choices stand in the address with bars between them, encoded. */
export function readFilterValue(value: unknown) {
  const text = String(value).replace(/\|+/g, ' OR ');
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

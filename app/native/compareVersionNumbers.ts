const isPositiveInteger = (text: string) => /^\d+$/.test(text);

/** Returns 1 if `a` is the newer version, -1 if `b` is, 0 if they are equal, and NaN if one isn't numeric. */
export function compareVersionNumbers(a: string, b: string) {
  const left = a.split('.');
  const right = b.split('.');
  if (![...left, ...right].every(isPositiveInteger)) return Number.NaN;
  for (const [index, part] of left.entries()) {
    const other = right[index];
    if (other === undefined) return 1;
    if (Number(part) !== Number(other)) return Number(part) > Number(other) ? 1 : -1;
  }
  return right.length > left.length ? -1 : 0;
}

const isPositiveInteger = (text: string) => /^\d+$/.test(text);

/** 1 when `a` is the newer version, -1 when `b` is, 0 when they are the same; NaN when one isn't made of numbers. */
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

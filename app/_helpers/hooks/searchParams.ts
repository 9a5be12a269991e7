/**
 * Reads a query into names and values as they stand in the address: "a b" reads as "a+b". Of a name that comes twice,
 * the last value counts.
 */
export function readSearchParams(query: string): Record<string, string> {
  const pieces = new URLSearchParams(query).toString().split('&').filter(Boolean);
  return Object.fromEntries(pieces.map((piece) => piece.split('=')));
}

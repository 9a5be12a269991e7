/** Parses a query without decoding its values: "a b" is returned as "a+b". The last value of a repeated name wins. */
export function readSearchParams(query: string): Record<string, string> {
  const pieces = new URLSearchParams(query).toString().split('&').filter(Boolean);
  return Object.fromEntries(pieces.map((piece) => piece.split('=')));
}

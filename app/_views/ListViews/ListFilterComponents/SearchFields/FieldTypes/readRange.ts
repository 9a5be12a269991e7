/** Parses a range such as "[1 TO 5]". An open end is "*". */
export function readRange(value: string) {
  const [from = '', to = ''] = decode(value)
    .replace(/[+[\]]/g, '')
    .split('TO')
    .map((end) => end.trim());
  return { from: from || '*', to: to || '*' };
}

export const writeRange = (from: string, to: string) => `[${from || '*'} TO ${to || '*'}]`;

/** Returns the text unchanged if it can't be decoded, since members may have typed a "%". */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

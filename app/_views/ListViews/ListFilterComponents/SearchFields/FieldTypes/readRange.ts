/** The two ends of "[1 TO 5]"; an open one is "*". */
export function readRange(value: string) {
  const [from = '', to = ''] = decode(value)
    .replace(/[+[\]]/g, '')
    .split('TO')
    .map((end) => end.trim());
  return { from: from || '*', to: to || '*' };
}

export const writeRange = (from: string, to: string) => `[${from || '*'} TO ${to || '*'}]`;

/** A "%" may have been typed as it is. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

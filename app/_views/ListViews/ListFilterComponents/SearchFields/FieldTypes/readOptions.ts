import { decodeString } from 'app/_helpers/decodeString';

/**
 * Returns the options of a field. Only the labels are decoded, since the search expects the values as stored in the
 * form.
 */
export function readOptions(values: string | readonly string[] | null | undefined) {
  const pieces = typeof values === 'string' ? values.split(',') : (values ?? []);
  return pieces.map((value) => ({ value, label: decodeString(value) }));
}

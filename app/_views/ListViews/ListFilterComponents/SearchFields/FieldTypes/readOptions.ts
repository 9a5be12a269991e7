import { decodeString } from 'app/_helpers/decodeString';

/** The choices of a field. The search takes each as the form has it. */
export function readOptions(values: string | readonly string[] | null | undefined) {
  const pieces = typeof values === 'string' ? values.split(',') : (values ?? []);
  return pieces.map((value) => ({ value, label: decodeString(value) }));
}

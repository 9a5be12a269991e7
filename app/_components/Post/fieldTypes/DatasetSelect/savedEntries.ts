/**
 * Reads the saved entries of a dataset field; a value that isn't an array counts as no entries.
 */
interface SavedEntry {
  name: string;
  value: string | number;
}

export function readSavedEntries(savedValue: unknown): SavedEntry[] {
  return Array.isArray(savedValue) ? savedValue : [];
}

/**
 * Reads a post's saved prerequisites, where anything but an array counts as none.
 */
interface SavedPrerequisite {
  prereq_id: number;
  alt_post_id: string;
  completed: boolean;
}

export function readSavedPrerequisites(savedValue: unknown): SavedPrerequisite[] {
  return Array.isArray(savedValue) ? savedValue : [];
}

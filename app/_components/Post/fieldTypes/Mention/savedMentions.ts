/**
 * Describes the entries of a saved mention list, and reads anything but an array as an empty list.
 */
interface SavedMember {
  user_id: number;
  alias?: string;
}

interface SavedGroup {
  group_id: number;
  group_name?: string;
}

export type SavedMention = SavedMember | SavedGroup;

/**
 * The entries themselves aren't checked, so callers have to test the ids.
 */
export function readSavedMentions(savedValue: unknown): SavedMention[] {
  return Array.isArray(savedValue) ? savedValue : [];
}

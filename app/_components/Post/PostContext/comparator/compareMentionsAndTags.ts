/*
 * Compares the mentions and tags in the editor with those of the saved post, after turning both
 * into lists of strings. An undefined value counts as unedited, while an empty one is compared and
 * so can remove saved entries. Order matters to isEqual.
 */
import { readMentions, readTags } from 'app/_components/Post/GlobalMentionAndHashtags/savedLists';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { isEqual } from 'es-toolkit';
import type { Comparison } from './checkIfPostIsEdited';

export function hasMentionsOrMentionsChanged({ state: { content }, saved }: Comparison) {
  return (
    (content.mentions !== undefined && !isEqual(toTexts(content.mentions), savedMentionsOf(saved))) ||
    (content.tags !== undefined && !isEqual(toTexts(content.tags), readTags(saved.content)))
  );
}

export const savedMentionsOf = ({ content }: SavedPost) =>
  readMentions(content).map(({ user_id }) => String(user_id));

/** Editors join their entries with commas. Empty entries are dropped. */
export function toTexts(value: unknown) {
  // "12,,40" becomes ["12", "40"], and undefined becomes an empty list.
  const list = Array.isArray(value) ? value.map(String) : String(value ?? '').split(',');
  return list.filter(Boolean);
}

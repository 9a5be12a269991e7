import { isEqual } from 'es-toolkit';
import type { Comparison } from './checkIfPostIsEdited';

export function hasMentionsOrMentionsChanged({ state: { content }, saved }: Comparison) {
  const savedMentions = toList(saved.content?.mentions).map((mention) =>
    String((mention as { user_id?: unknown }).user_id),
  );
  const savedTags = toList(saved.content?.tags);
  return (
    (content.mentions !== undefined && !isEqual(toTexts(content.mentions), savedMentions)) ||
    (content.tags !== undefined && !isEqual(toTexts(content.tags), savedTags))
  );
}

const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Editors join their picks with commas; nothing picked may be an empty text or an empty list. */
export function toTexts(value: unknown) {
  const list = Array.isArray(value) ? value.map(String) : String(value ?? '').split(',');
  return list.filter(Boolean);
}

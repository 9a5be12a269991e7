import { savedValueOf } from 'app/_components/Post/PostContext/savedValueOf';
import type { EditorState, PreFilledPost } from 'app/_components/Post/PostContext/types';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { isEqual } from 'es-toolkit';

/** Whether the member has written anything into a new post beside what it was filled with. */
export function hasWritten({ content }: EditorState, preFilledPost?: PreFilledPost) {
  const { title, form = {}, attachments = [], mentions, tags } = content;
  const fields = Object.entries(form).map(([name, { value }]) => [value, savedValueOf(preFilledPost, name)]);
  const entries = [
    [title, decodeEntities(preFilledPost?.content?.title ?? '')],
    [attachments, preFilledPost?.content?.attachments],
    [mentions, preFilledPost?.content?.mentions],
    [tags, preFilledPost?.content?.tags],
    ...fields,
  ];
  return entries.some(([value, given]) => !isBlank(value) && !isEqual(value, given));
}

/** An emptied text keeps a paragraph or a line break. */
function isBlank(value: unknown) {
  if (typeof value === 'string')
    return !/<(img|iframe|hr|table)\b/.test(value) && !value.replace(TAGS, '').trim();
  return Array.isArray(value) ? value.length === 0 : !value;
}

const TAGS = /<[^>]*>|&nbsp;|\u200B/g;

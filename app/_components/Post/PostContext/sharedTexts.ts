import { decodeEntities } from 'app/_helpers/decodeEntities';
import { omit } from 'es-toolkit';
import {
  type FileItem,
  savedAttachmentToFileItem,
  translateFileIntoFileItem,
} from '../fieldTypes/FileAttachments/FileItem';
import { has } from '../fieldTypes/FileAttachments/mergeFileItems';
import { holdsImage } from '../fieldTypes/PostTextarea/imageSources';
import { savedEntryOf, savedValueOf } from './savedValueOf';
import type { PostContent, SavedPost } from './types';

/** Inputs go by their field's name; the title has this one. */
export const TITLE = 'title';

export const savedTextOf = (post: SavedPost | null | undefined, name: string) =>
  name === TITLE ? decodeEntities(post?.content?.title ?? '') : savedValueOf(post, name);

const editedTextOf = (content: PostContent, name: string) =>
  name === TITLE ? content.title : content.form?.[name]?.value;

/**
 * Whether both have changed a text: the member, and somebody else since. `base` is the post as it was when the member
 * began.
 */
export function isChangedByBoth(
  content: PostContent,
  name: string,
  base: SavedPost | null,
  saved: SavedPost | null | undefined,
) {
  const [edited, before, now] = [
    editedTextOf(content, name),
    savedTextOf(base, name) ?? '',
    savedTextOf(saved, name) ?? '',
  ];
  const areTexts = [edited, before, now].every((value) => typeof value === 'string');
  return areTexts && before !== now && edited !== now;
}

/** The post with one text of another. */
export function copyText(from: SavedPost, to: SavedPost, name: string): SavedPost {
  const { content } = to;
  if (name === TITLE) return { ...to, content: { ...content, title: from.content?.title ?? '' } };
  const form = { ...(content?.form as object), [name]: savedEntryOf(from, name) };
  return { ...to, content: { ...content, form } };
}

/** The newer record, but with the older form of the texts that both have changed. */
export function keepSharedTexts(content: PostContent, base: SavedPost, now: SavedPost) {
  return [TITLE, ...Object.keys(content.form ?? {})]
    .filter((name) => isChangedByBoth(content, name, base, now))
    .reduce((post, name) => copyText(base, post, name), now);
}

/** The edits without those of one text. Its pictures go with it, and those of the saved text are back. */
export function dropText(content: PostContent, name: string, saved?: SavedPost | null): PostContent {
  if (name === TITLE) return omit(content, ['title']);
  const form = omit(content.form ?? {}, [name]);
  const { attachments } = content;
  if (!attachments) return { ...content, form };
  const texts = { ...(saved?.content?.form as object), ...form };
  const isShown = ({ id }: FileItem) => holdsImage(texts, id);
  const isListed = has(attachments);
  const savedFiles = translateFileIntoFileItem(saved?.content?.attachments).map(savedAttachmentToFileItem);
  return {
    ...content,
    form,
    attachments: [
      ...attachments.filter((file) => !file.inline || isShown(file)),
      ...savedFiles.filter((file) => file.inline && isShown(file) && !isListed(file)),
    ],
  };
}

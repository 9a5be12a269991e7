import {
  type FileItem,
  savedAttachmentToFileItem,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { has } from 'app/_components/Post/fieldTypes/FileAttachments/mergeFileItems';
import { holdsImage } from 'app/_components/Post/fieldTypes/PostTextarea/imageSources';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { omit, pick } from 'es-toolkit';
import { savedEntryOf, savedValueOf } from './savedValueOf';
import type { PostContent, SavedPost } from './types';

/** The name of the title's input. Other inputs have their field's name. */
export const TITLE = 'title';

/** The name of the input that lets the member choose between two versions of a text. */
export const choiceOf = (name: string) => `newer ${name}`;

export const savedTextOf = (post: SavedPost | null | undefined, name: string) =>
  name === TITLE ? decodeEntities(post?.content?.title) : savedValueOf(post, name);

const editedTextOf = (content: PostContent, name: string) =>
  name === TITLE ? content.title : content.form?.[name]?.value;

export const listTexts = (content: PostContent) => [
  ...(content.title === undefined ? [] : [TITLE]),
  ...Object.keys(content.form ?? {}),
];

/**
 * Whether a text has a conflict: the member changed it here, and somebody else, or the member on another device,
 * changed it too. `base` is the post when editing started.
 */
export function isChangedByBoth(
  content: PostContent,
  name: string,
  base: SavedPost | null,
  saved: SavedPost | null | undefined,
) {
  const [edited, before, now] = compare(content, name, base, saved);
  if (![edited, before, now].every((value) => typeof value === 'string')) return false;
  const isChanged = before !== now && edited !== now && edited !== before;
  return isChanged && !(saved?.draft && isEarlierForm(now as string, edited as string));
}

const compare = (
  content: PostContent,
  name: string,
  base: SavedPost | null,
  saved: SavedPost | null | undefined,
) => [editedTextOf(content, name), savedTextOf(base, name) ?? '', savedTextOf(saved, name) ?? ''];

/**
 * Whether the text on the server is only an earlier state of this one, saved without a response: it has to be the
 * same text without one contiguous part.
 */
export function isEarlierForm(earlier: string, text: string) {
  let start = 0;
  while (start < earlier.length && earlier[start] === text[start]) start += 1;
  return text.length >= earlier.length && text.endsWith(earlier.slice(start));
}

/** The texts of a save without a response that have reached the server. */
export function pickArrived(sent: PostContent, now: SavedPost): PostContent {
  const names = listTexts(sent).filter((name) => editedTextOf(sent, name) === savedTextOf(now, name));
  return { ...(names.includes(TITLE) && { title: sent.title }), form: pick(sent.form ?? {}, names) };
}

/** The names of the texts with a conflict. */
export const listShared = (content: PostContent, base: SavedPost, now: SavedPost) =>
  listTexts(content).filter((name) => isChangedByBoth(content, name, base, now));

/** Copies one text from another version of the post. */
export function copyText(from: SavedPost, to: SavedPost, name: string): SavedPost {
  const { content } = to;
  if (name === TITLE) return { ...to, content: { ...content, title: from.content?.title ?? '' } };
  const form = { ...(content?.form as object), [name]: savedEntryOf(from, name) };
  return { ...to, content: { ...content, form } };
}

/**
 * Copies the sent changes from the server's record into the version before them. All other differences were made
 * elsewhere.
 */
export function copySent(from: SavedPost, to: SavedPost, changes: PostContent): SavedPost {
  const sent = listTexts(changes).reduce((post, name) => copyText(from, post, name), to);
  const lists = (['mentions', 'tags'] as const).filter((name) => changes[name] !== undefined);
  return { ...sent, content: { ...sent.content, ...pick(from.content ?? {}, lists) } };
}

/** The newer record, with the older version of texts that have a conflict. */
export const keepSharedTexts = (content: PostContent, base: SavedPost, now: SavedPost) =>
  listShared(content, base, now).reduce((post, name) => copyText(base, post, name), now);

/** Drops edits that only restore the previous value, since they would undo a newer change. */
export function dropOutdated(content: PostContent, base: SavedPost, now: SavedPost) {
  const isOutdated = (name: string) => {
    const [edited, before, newer] = compare(content, name, base, now);
    return edited === before && before !== newer;
  };
  return listTexts(content)
    .filter(isOutdated)
    .reduce((held, name) => dropText(held, name, now), content);
}

/** Removes the edits of one text and its images, and restores the images of the saved text. */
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

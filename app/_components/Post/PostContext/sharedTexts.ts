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

/** Inputs go by their field's name; the title has this one. */
export const TITLE = 'title';

/** The name of the choice between two forms of a text. */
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
 * Whether a text was changed by both: the member here, and somebody else or the member at another device since. `base` is
 * the post as it was when the member began.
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

/** What a save has left behind whose answer was lost: the text without one stretch of it, so that nothing else is in it. */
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

/** The names of the texts that both have changed. */
export const listShared = (content: PostContent, base: SavedPost, now: SavedPost) =>
  listTexts(content).filter((name) => isChangedByBoth(content, name, base, now));

/** The post with one text of another. */
export function copyText(from: SavedPost, to: SavedPost, name: string): SavedPost {
  const { content } = to;
  if (name === TITLE) return { ...to, content: { ...content, title: from.content?.title ?? '' } };
  const form = { ...(content?.form as object), [name]: savedEntryOf(from, name) };
  return { ...to, content: { ...content, form } };
}

/** The post before some changes, with what the server has made of those; the rest of its record comes from elsewhere. */
export function copySent(from: SavedPost, to: SavedPost, changes: PostContent): SavedPost {
  const sent = listTexts(changes).reduce((post, name) => copyText(from, post, name), to);
  const lists = (['mentions', 'tags'] as const).filter((name) => changes[name] !== undefined);
  return { ...sent, content: { ...sent.content, ...pick(from.content ?? {}, lists) } };
}

/** The newer record, but with the older form of the texts that both have changed. */
export const keepSharedTexts = (content: PostContent, base: SavedPost, now: SavedPost) =>
  listShared(content, base, now).reduce((post, name) => copyText(base, post, name), now);

/** Edits that say only what the post said before would take back what it says now. */
export function dropOutdated(content: PostContent, base: SavedPost, now: SavedPost) {
  const isOutdated = (name: string) => {
    const [edited, before, newer] = compare(content, name, base, now);
    return edited === before && before !== newer;
  };
  return listTexts(content)
    .filter(isOutdated)
    .reduce((held, name) => dropText(held, name, now), content);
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

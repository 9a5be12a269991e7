import {
  type FileItem,
  savedAttachmentToFileItem,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { holdsImage } from 'app/_components/Post/fieldTypes/PostTextarea/imageSources';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import type { Versions } from 'app/_helpers/mergeVersions';
import { omit } from 'es-toolkit';
import { lacksText, listValues, type PostEdits, TITLE } from './editableValues';
import { savedEntryOf, savedValueOf } from './savedValueOf';
import type { PostContent, SavedPost } from './types';
import { text } from './valueKinds';

/** The name of the input that lets the member choose between two versions of a text. */
export const conflictInputName = (name: string) => `newer ${name}`;

export const savedTextOf = (post: SavedPost | null | undefined, name: string) =>
  name === TITLE ? decodeEntities(post?.content?.title) : savedValueOf(post, name);

/** Whether both versions of a text have changed, and not in the same way. */
export const isConflict = ({ base, edited, now }: Versions<unknown>) =>
  edited !== base && now !== base && edited !== now;

/**
 * The names of the texts that both the member and somebody else have changed since the base of the edits. The member
 * has to choose a version before the post can be saved.
 */
export function findConflicts(edits: PostEdits, now?: SavedPost | null) {
  const { base } = edits;
  if (!base || !now) return [];
  const texts = listValues(edits, [base, now]).filter(
    (value) => value.kind === text && !lacksText(value, now),
  );
  const conflicts = texts.filter(({ kind, get, read }) =>
    isConflict({
      base: kind.fromSaved(read(base)),
      edited: kind.fromEditor(get(edits)),
      now: kind.fromSaved(read(now)),
    }),
  );
  return conflicts.map(({ name }) => name);
}

/** Takes over the newer version of a text, or keeps the member's own. */
export function resolveConflict<Edits extends PostEdits>(
  edits: Edits,
  now: SavedPost,
  { name, isNewer }: { name: string; isNewer: boolean },
): Edits {
  const content = isNewer ? discardText(edits.content, name, now) : edits.content;
  return { ...edits, content, base: edits.base && copyText(now, edits.base, name) };
}

/** Copies one text from another version of the post. */
export function copyText(from: SavedPost, to: SavedPost, name: string): SavedPost {
  const { content } = to;
  if (name === TITLE) return { ...to, content: { ...content, title: from.content?.title ?? '' } };
  const form = { ...(content?.form as object), [name]: savedEntryOf(from, name) };
  return { ...to, content: { ...content, form } };
}

/** Removes the edits of one text with its images, and restores the images of the saved text. */
function discardText(content: PostContent, name: string, saved: SavedPost): PostContent {
  if (name === TITLE) return omit(content, ['title']);
  const form = omit(content.form ?? {}, [name]);
  const { attachments } = content;
  if (!attachments) return { ...content, form };
  const texts = { ...(saved.content?.form as object), ...form };
  const isShown = ({ id }: FileItem) => holdsImage(texts, id);
  const savedFiles = translateFileIntoFileItem(saved.content?.attachments).map(savedAttachmentToFileItem);
  return {
    ...content,
    form,
    attachments: [
      ...attachments.filter((file) => !file.inline || isShown(file)),
      ...savedFiles.filter(
        (file) => file.inline && isShown(file) && !attachments.some(({ id }) => id === file.id),
      ),
    ],
  };
}

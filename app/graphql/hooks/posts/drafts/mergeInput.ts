import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { holdsImage } from 'app/_components/Post/fieldTypes/PostTextarea/imageSources';
import { type PostEdits, pickChanges } from 'app/_components/Post/PostContext/editableValues';
import { mergeEdits } from 'app/_components/Post/PostContext/mergeEdits';
import { startOver } from 'app/_components/Post/PostContext/startOver';
import { findConflicts, resolveConflict } from 'app/_components/Post/PostContext/textConflicts';
import type { PostContent, SavedPost } from 'app/_components/Post/PostContext/types';
import type { FormField } from 'app/graphql/hooks/forms/getForm';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { isEqualWith } from 'es-toolkit';
import {
  type CommentContent,
  type CommentInput,
  type DraftInput,
  isCommentInput,
  type PostInput,
} from './DraftInput';
import type { SavedDraft } from './useDraftServer';

interface Saves {
  answered?: DraftInput;
  unanswered?: DraftInput;
}

/** Merges a newer record of the post or comment into what is queued. */
export function mergeInput<Input extends DraftInput>(
  input: Input,
  now: SavedDraft,
  { answered, unanswered }: Saves = {},
): Input {
  const saves = {
    answered: answered && toPostEdits(answered),
    unanswered: unanswered && toPostEdits(unanswered),
  };
  if (!isCommentInput(input)) return mergeEdits<PostInput>(input, now as SavedPost, saves) as Input;
  const edits = mergeEdits(toPostEdits(input), toPost(now), saves);
  return { ...input, ...toComment(edits, (now as PostComment).content) };
}

/** Turns the input of a draft that was discarded on another device into a new draft. */
export const startInputOver = <Input extends DraftInput>(
  input: Input,
  discarded: SavedDraft,
  fields: readonly FormField[],
): Input =>
  isCommentInput(input) ? input : (startOver<PostInput>(input, discarded as SavedPost, fields) as Input);

/**
 * Takes over the newer version of a comment's text, or keeps the member's own. Files of both versions stay, except for
 * images of the other text.
 */
export function resolveInputConflict(
  input: CommentInput,
  newer: CommentContent,
  { isNewer }: { isNewer: boolean },
): CommentInput {
  const now = asPost(newer);
  const edits = resolveConflict(toPostEdits(input), now, { name: 'body', isNewer });
  const { content, base } = toComment(mergeEdits(edits, now), newer);
  const isShown = ({ inline, id }: FileItem) => !inline || holdsImage([content.body], id);
  return { ...input, content: { ...content, attachments: content.attachments?.filter(isShown) }, base };
}

/** The names of the texts that were changed here and on another device. */
export const findInputConflicts = (input: DraftInput, now: SavedDraft) =>
  findConflicts(toPostEdits(input), toPost(now));

/**
 * Whether two inputs have the same content, and the same parts of it still have to be saved. Their bases can differ,
 * since each response has new URLs for files.
 */
export const hasSameChanges = (one: DraftInput, other: DraftInput) =>
  isSame(one, other) && isSame(pickChanges(toPostEdits(one)), pickChanges(toPostEdits(other)));

const isSame = (one: unknown, other: unknown) =>
  isEqualWith(one, other, (_one, _other, key) => (key === 'base' || key === 'saved' ? true : undefined));

/** A comment merges like a post with one text. */
const toPost = (record: SavedDraft): SavedPost =>
  'postId' in record ? asPost(record.content) : (record as SavedPost);

const asPost = ({ body, attachments }: CommentContent): SavedPost => ({
  id: 0,
  content: { form: { body: { value: body } }, attachments: attachments as never },
});

function toPostEdits(input: DraftInput): PostEdits {
  if (!isCommentInput(input)) return input;
  const { content, base } = input;
  const { body, attachments } = content;
  return {
    content: { form: { body: { value: body } }, attachments: attachments as PostContent['attachments'] },
    base: base && asPost(base),
  };
}

const toComment = ({ content, base }: PostEdits, now: CommentContent) => ({
  content: { body: String(content.form?.body?.value ?? now.body), attachments: content.attachments },
  base: { body: String(fieldsOf(base).body?.value ?? ''), attachments: base?.content?.attachments },
});

const fieldsOf = (post?: SavedPost | null) => (post?.content?.form ?? {}) as NonNullable<PostContent['form']>;

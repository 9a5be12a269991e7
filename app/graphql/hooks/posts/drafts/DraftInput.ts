import type { CreateCommentInput, UpdatePostInput, UpdatePrivatePostInput } from '__generated__/operations';
import type { EditorState } from 'app/_components/Post/PostContext/types';
import { pickBy } from 'es-toolkit';

/** The content that the changes are based on. It stays on the device. */
interface Based {
  base?: unknown;
}

/**
 * Everything needed to save a draft; what is sent depends on whether the draft exists on the server. Edits of a
 * published post stay on the device until they are published.
 */
export type DraftInput =
  | ({ kind: 'post' } & Based & Omit<UpdatePostInput, 'postId' | 'notifyPolicy'>)
  | ({ kind: 'privatePost' } & Based &
      Pick<EditorState, 'changedRecipients'> &
      Omit<UpdatePrivatePostInput, 'postId'>)
  | ({ kind: 'comment' } & Based & CreateCommentInput)
  | ({ kind: 'changes'; content: unknown } & Based)
  | ({ kind: 'commentChanges'; content: CreateCommentInput['content'] } & Based);

type CommentInput = Extract<DraftInput, { kind: 'comment' | 'commentChanges' }>;

export const isOfComment = (input: DraftInput): input is CommentInput =>
  input.kind === 'comment' || input.kind === 'commentChanges';

/** Edits of published content are sent only when the member publishes them. */
export const isChange = ({ kind }: DraftInput) => kind === 'changes' || kind === 'commentChanges';

/** A draft of a post needs a folder, and a private one a recipient. */
export function canBeSent(id: number | null, input: DraftInput) {
  if (isChange(input)) return false;
  if (id !== null || input.kind === 'comment') return true;
  if (input.kind === 'post') return Boolean(input.folderId);
  if (input.kind !== 'privatePost') return false;
  return [...(input.recipientUserIds ?? []), ...(input.recipientEmails ?? [])].length > 0;
}

type Content = Record<string, unknown> & { form?: Record<string, unknown> };

/** Leaves out unchanged fields, so that changes made to them in another tab are kept. */
export function leaveOutSaved(input: DraftInput, lastSaved: DraftInput): DraftInput {
  if (isOfComment(input)) return input;
  const { form, ...content } = (input.content ?? {}) as Content;
  const saved = (lastSaved.content ?? {}) as Content;
  const changes: Content = pickBy(content, (value, key) => value !== saved[key]);
  const fields = pickBy(form ?? {}, (entry, name) => entry !== saved.form?.[name]);
  if (Object.keys(fields).length > 0) changes.form = fields;
  return { ...input, content: changes };
}

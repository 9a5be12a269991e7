import type { CreateCommentInput } from '__generated__/operations';
import type { PostEdits } from 'app/_components/Post/PostContext/editableValues';

/** Edits of a published post (`changes`) stay on the device until the member publishes them. */
export type PostInput = PostEdits & { kind: 'post' | 'privatePost' | 'changes' };

export interface CommentContent {
  body: string;
  attachments?: PostEdits['content']['attachments'];
}

/** The same for a comment. `base` is the content that the edits are based on. */
export interface CommentInput extends Pick<CreateCommentInput, 'postId' | 'parentId'> {
  kind: 'comment' | 'commentChanges';
  content: CommentContent;
  base?: CommentContent | null;
}

/** What a member has written in a post or comment. What is sent depends on whether its draft exists on the server. */
export type DraftInput = PostInput | CommentInput;

export const isCommentInput = (input: DraftInput): input is CommentInput =>
  input.kind === 'comment' || input.kind === 'commentChanges';

/** Edits of published content are sent only when the member publishes them. */
export const isPublishedEdit = ({ kind }: DraftInput) => kind === 'changes' || kind === 'commentChanges';

/** A draft of a post needs a folder, and a private one a recipient. */
export function canBeSent(id: number | null, input: DraftInput) {
  if (isPublishedEdit(input)) return false;
  if (id !== null || isCommentInput(input)) return true;
  if (input.kind === 'post') return Boolean(input.folderId);
  return [...(input.recipientUserIds ?? []), ...(input.recipientEmails ?? [])].length > 0;
}

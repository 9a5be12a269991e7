import type { FormDefinition } from 'app/graphql/hooks/forms/getForm';
import { isCommentInput, type PostInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import type { Draft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { pick } from 'es-toolkit';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { type PostEdits, pickChanges } from './editableValues';
import { hasInput } from './hasInput';
import { mergeEdits } from './mergeEdits';
import { findConflicts } from './textConflicts';
import { type EditorState, PostContextMode, type PreFilledPost, type SavedPost } from './types';

const UPDATE_TIMEOUT = 3000;

export interface EditedPost {
  mode: PostContextMode;
  /** The newest record from the server. */
  saved?: SavedPost | null;
  form?: FormDefinition | null;
  isPrivate: boolean;
  preFilledPost?: PreFilledPost;
}

/**
 * Queues the edits of a draft for the server. Edits of a published post, and those with a conflict, are only stored on
 * the device.
 */
export function queueEdits({ id, hasEnded, queue }: Draft, state: EditorState, post: EditedPost) {
  const { mode, saved, form, preFilledPost } = post;
  if (mode === PostContextMode.view || (mode === PostContextMode.add && hasEnded)) return;
  const hasChanges = saved
    ? pickChanges(state) !== undefined && checkIfPostIsEdited({ state, saved, form })
    : hasInput(state, preFilledPost);
  const input = toInput(state, post);
  if (input.kind === 'changes') {
    if (hasChanges) queue.save(input, 0);
    // Without the form, it is unknown whether there are changes.
    else if (form) void queue.drop();
    // Saves even without changes if an earlier text may have been sent before the member deleted it.
  } else if (hasChanges || queue.getUnsaved()) queue.save(input, id === null ? 0 : UPDATE_TIMEOUT);
}

/** What the queue needs to save the edits, even after the editor has closed. */
export function toInput(state: EditorState, { mode, saved, isPrivate: isPrivateTab }: EditedPost): PostInput {
  const isPrivate = saved?.isPrivate ?? isPrivateTab;
  const isDraft = mode === PostContextMode.add && saved?.draft !== false;
  const draftKind = isPrivate ? 'privatePost' : 'post';
  return {
    kind: isDraft && findConflicts(state, saved).length === 0 ? draftKind : 'changes',
    content: state.content,
    ...pick(state, isPrivate ? ['recipientUserIds', 'recipientEmails'] : ['roomId', 'folderId']),
    base: state.base ?? null,
  };
}

/** Adds the unsaved edits from the device. */
export function restoreEdits(
  state: EditorState,
  { queue, unanswered }: Draft,
  saved: SavedPost | null,
): EditorState {
  const unsaved = queue.getUnsaved();
  if (!unsaved || isCommentInput(unsaved)) return state;
  const { kind: _kind, ...edits } = unsaved;
  const restored = { ...state, ...edits } as EditorState;
  return saved ? mergeEdits(restored, saved, { unanswered: unanswered as PostEdits }) : restored;
}

import { CombinedGraphQLErrors } from '@apollo/client';
import { isIncomplete } from 'app/_components/Post/PostContext/editableValues';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { uuid } from 'app/_helpers/uuid';
import type { FormField } from 'app/graphql/hooks/forms/getForm';
import { createSaveQueue, type SaveQueue } from './createSaveQueue';
import { DraftConflictError } from './DraftConflictError';
import { canBeSent, type DraftInput, isCommentInput, isPublishedEdit } from './DraftInput';
import { findInputConflicts, hasSameChanges, mergeInput, startInputOver } from './mergeInput';
import { listDraftsOfTab, removeStoredDraft, type StoredDraft, storeDraft } from './storedDrafts';
import type { SavedDraft, useDraftServer } from './useDraftServer';

/** Reading a comment's draft loads the whole thread, so it is only checked after this long without a response. */
const STALE_AFTER = 60_000;

type DraftServer = ReturnType<typeof useDraftServer>;

interface DraftOptions {
  /** Null before the first save. */
  id: number | null;
  isComment: boolean;
  /** The member, as returned by `ownerOf`. */
  owner: string | null;
  server: DraftServer;
}

/** The component in which a draft is being written. */
export interface DraftEditor {
  /** Called after each save with the server's record and what was sent. */
  onSaved: (saved: SavedDraft, sent: DraftInput) => void;
  /** Called with the current record when it was read before a save. `unanswered` is an earlier save without a response. */
  onCheck: (now: SavedDraft, unanswered?: DraftInput) => void;
  /** Called with the fields of its form if the draft was discarded on another device. What is written starts a new one. */
  onDiscarded?: (discarded: SavedDraft, fields: readonly FormField[]) => void;
}

type MergeChanges = <Input extends DraftInput>(newest: Input) => Input;

export interface Draft {
  key: string;
  id: number | null;
  isComment: boolean;
  /** The draft was published or deleted here. */
  hasEnded?: boolean;
  editor?: DraftEditor;
  /** What was sent last, until there is a response. It may have reached the server. */
  unanswered?: DraftInput;
  /**
   * Reads the draft's record and merges changes made elsewhere into the editor. Resolves to a function that does the
   * same with other input, and throws a `DraftConflictError` if saving that would overwrite a newer text or change a
   * published post.
   */
  checkForChanges: (input: DraftInput, maxAge?: number) => Promise<MergeChanges>;
  queue: SaveQueue<DraftInput>;
}

/** Drafts that are being written or saved on this page. They outlive their component. */
const drafts = new Set<Draft>();

// A draft must not be sent in the next member's session. It waits on the device for its author.
onSessionChange(() => {
  for (const { queue } of drafts) void queue.pause();
  drafts.clear();
});

const asIs: MergeChanges = (input) => input;

/** Continues a draft from the device, or starts a new one. */
export function makeDraft({ id, isComment, owner, server }: DraftOptions, stored?: StoredDraft<DraftInput>) {
  const key = stored?.key ?? uuid();
  const storeOnDevice = (input: DraftInput) => {
    if (owner) storeDraft({ key, owner, id: draft.id, input, unanswered: draft.unanswered });
  };
  let lastSyncAt = stored ? 0 : Date.now();
  const draft: Draft = {
    key,
    id,
    isComment,
    unanswered: stored?.unanswered,
    async checkForChanges(input, maxAge = isComment ? STALE_AFTER : 0) {
      const { unanswered } = draft;
      // The draft may exist although there was no response.
      if (draft.id === null && unanswered) draft.id = await server.find(unanswered);
      if (draft.id === null || (!unanswered && Date.now() - lastSyncAt < maxAge)) return asIs;
      const now = await server.read(draft.id, input);
      if (now?.deleted && !isCommentInput(input) && (now.draft || !isPublishedEdit(input))) {
        const fields = await server.readFields(now);
        draft.id = null;
        draft.unanswered = undefined;
        draft.editor?.onDiscarded?.(now, fields);
        return (newest) => startInputOver(newest, now, fields);
      }
      if (!now || (input.kind === 'comment' && !now.draft)) return asIs;
      draft.editor?.onCheck(now, unanswered);
      draft.unanswered = undefined;
      return (newest) => {
        const merged = mergeInput(newest, now, { unanswered });
        const conflicts = findInputConflicts(merged, now);
        if (conflicts.length > 0 || (!now.draft && !isPublishedEdit(newest)))
          throw new DraftConflictError(conflicts);
        lastSyncAt = Date.now();
        return merged;
      };
    },
    queue: createSaveQueue<DraftInput, SavedDraft>({
      checkForChanges: (input) => draft.checkForChanges(input),
      send: async (input) => {
        draft.unanswered = input;
        // The page may be closed before the response arrives.
        storeOnDevice(input);
        const response = await server.send(draft.id, input);
        if (!response) throw new Error('The server did not save the draft.');
        draft.id = response.id;
        const isWhole = isCommentInput(input) || !isIncomplete(response as SavedPost, input);
        const saved = isWhole ? response : ((await server.read(response.id, input)) ?? response);
        draft.unanswered = undefined;
        lastSyncAt = Date.now();
        return saved;
      },
      merge: (unsaved, saved, sent) => mergeInput(unsaved, saved, { answered: sent }),
      onSaved: (saved, sent) => draft.editor?.onSaved(saved, sent),
      store: (unsaved) => {
        if (unsaved) storeOnDevice(unsaved);
        else removeStoredDraft(key);
      },
      isComplete: (unsaved) => canBeSent(draft.id, unsaved),
      isSame: hasSameChanges,
      isRejection: (error) => CombinedGraphQLErrors.is(error) || error instanceof DraftConflictError,
    }),
  };
  trackDraft(draft);
  if (stored) draft.queue.save(stored.input, 0);
  return draft;
}

/**
 * Opens a post or comment for writing, including unsaved text from a component or page that was closed. A new one
 * continues the first unsaved text that `canContinue` accepts.
 */
export function openDraft(
  options: DraftOptions,
  canContinue: (unsaved: DraftInput) => boolean = () => false,
) {
  const { id, isComment, owner } = options;
  const open = [...drafts].find((draft) => {
    if (draft.isComment !== isComment || draft.id !== id) return false;
    const unsaved = draft.queue.getUnsaved();
    return id !== null || (!draft.editor && unsaved !== undefined && canContinue(unsaved));
  });
  open?.queue.forgetLastSaved();
  const stored = listStoredDrafts(owner).find(
    ({ id: storedId, input }) =>
      isCommentInput(input) === isComment && storedId === id && (id !== null || canContinue(input)),
  );
  return open ?? makeDraft(options, stored);
}

/** The unsaved drafts of this tab that aren't being written or saved on this page. */
export function listStoredDrafts(owner: string | null) {
  const open = [...drafts].map(({ key }) => key);
  const own = owner ? (listDraftsOfTab(owner) as StoredDraft<DraftInput>[]) : [];
  return own.filter(({ key }) => !open.includes(key)).map(upgrade);
}

function upgrade(stored: StoredDraft<DraftInput>): StoredDraft<DraftInput> {
  const { id, input, unanswered } = stored;
  return {
    ...stored,
    input: upgradeBase(input, id),
    unanswered: unanswered && upgradeBase(unanswered, id),
  };
}

/** An earlier version stored only the content of the post, or the text of the comment, that the edits are based on. */
function upgradeBase(input: DraftInput, id: number | null): DraftInput {
  const base = input.base as unknown;
  if (typeof base === 'string') return { ...input, base: { body: base } } as DraftInput;
  if (isCommentInput(input)) return input;
  if (!base) return id === null ? { ...input, base: null } : input;
  return 'content' in (base as object) ? input : { ...input, base: { id: id ?? 0, content: base } };
}

export const trackDraft = (draft: Draft) => void drafts.add(draft);

/** Forgets a draft that is closed and saved. */
export const untrackDraft = (draft: Draft) => void drafts.delete(draft);

/** Stops saving a draft once its post or comment is published or deleted. */
export function endDraft(id: number, { isComment = false } = {}) {
  for (const draft of drafts) {
    if (draft.id !== id || draft.isComment !== isComment) continue;
    draft.hasEnded = true;
    void draft.queue.drop();
  }
}

/** Called when the network is back, to retry failed saves immediately. */
export function retryDrafts() {
  for (const { queue } of drafts) queue.retry();
}

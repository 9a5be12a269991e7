import { CombinedGraphQLErrors } from '@apollo/client';
import type { PostContent } from 'app/_components/Post/PostContext/types';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { uuid } from 'app/_helpers/uuid';
import { compareTexts } from './compareTexts';
import { createSaveQueue, type SaveQueue } from './createSaveQueue';
import { canBeSent, type DraftInput, isChange, isOfComment, leaveOutSaved } from './DraftInput';
import { forget, type KeptDraft, keep, listOwn } from './keptDrafts';
import { NewerText } from './NewerText';
import type { SavedDraft, useDraftServer } from './useDraftServer';

/** After this long without a response from the server, the draft may have changed on another device. */
const SILENCE = 60_000;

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
export interface DraftWriter {
  /** Called after each save with the server's record and what was sent. */
  onSaved: (saved: SavedDraft, sent: DraftInput) => void;
  /**
   * Called when the draft was checked for changes on the server. `names` are the texts with a conflict, `arrived` the
   * changes of an earlier save without a response.
   */
  onFound?: (now: SavedDraft, names: readonly string[], arrived: PostContent) => void;
}

export interface Draft {
  key: string;
  id: number | null;
  isComment: boolean;
  /** Another device has published the draft. Edits stay on this device until the member publishes them. */
  isPublished?: boolean;
  writer?: DraftWriter;
  /**
   * Checks the draft for changes made elsewhere, unless it was in sync less than `silence` milliseconds ago. Resolves
   * to the changes that still have to be saved. Rejects with `NewerText` if they would overwrite a newer text or
   * change a published post.
   */
  catchUp: (changes: DraftInput, silence?: number) => Promise<DraftInput>;
  queue: SaveQueue<DraftInput>;
}

/** Drafts that are being written or saved on this page. They outlive their component. */
const drafts = new Set<Draft>();

// A draft must not be sent in the next member's session. It waits on the device for its author.
onSessionChange(() => {
  for (const { queue } of drafts) void queue.hold();
  drafts.clear();
});

/** Continues a draft from the device, or starts a new one. */
export function makeDraft({ id, isComment, owner, server }: DraftOptions, kept?: KeptDraft<DraftInput>) {
  const key = kept?.key ?? uuid();
  let unanswered = kept?.unanswered;
  const keepOnDevice = (input: DraftInput) => {
    if (owner) keep({ key, owner, id: draft.id, input, unanswered });
  };
  let heardAt = kept ? 0 : Date.now();
  const draft: Draft = {
    key,
    id,
    isComment,
    async catchUp(changes, silence = SILENCE) {
      // Saving replaces the whole list of recipients, so it must include recent changes from other devices.
      const hasRecipients = changes.kind === 'privatePost' && changes.changedRecipients !== undefined;
      const isFresh = Date.now() - heardAt < silence && !hasRecipients;
      if (draft.id === null || changes.base === undefined || isFresh) return changes;
      const now = await server.read(draft.id, changes);
      if (!now || (changes.kind === 'comment' && !now.draft)) return changes;
      const { news, names, arrived } = compareTexts(changes, now, unanswered);
      const wasPublished = !now.draft && !isChange(changes);
      if (wasPublished) draft.isPublished = true;
      draft.writer?.onFound?.(now, names, arrived);
      if (names.length > 0 || wasPublished) throw new NewerText(names);
      heardAt = Date.now();
      return news;
    },
    queue: createSaveQueue<DraftInput, SavedDraft>({
      send: async (unsaved) => {
        if (draft.id === null && unanswered) draft.id = await server.find(unanswered);
        const changes = await draft.catchUp(unsaved);
        unanswered = changes;
        // The page may be closed before the response arrives.
        if (draft.id === null) keepOnDevice(changes);
        const saved = await server.send(draft.id, changes);
        if (!saved) throw new Error('The server did not save the draft.');
        unanswered = undefined;
        heardAt = Date.now();
        draft.id = saved.id;
        return saved;
      },
      onSaved: (saved, sent) => draft.writer?.onSaved(saved, sent),
      keep: (unsaved) => {
        if (unsaved) keepOnDevice(unsaved);
        else forget(key);
      },
      isComplete: (unsaved) => canBeSent(draft.id, unsaved),
      leaveOutSaved,
      isRefusal: (error) => CombinedGraphQLErrors.is(error) || error instanceof NewerText,
    }),
  };
  lookAfter(draft);
  if (kept) draft.queue.save(kept.input, 0);
  return draft;
}

/**
 * Opens a post or comment for writing, including unsaved text from a component or page that was closed. A new one
 * continues the first unsaved text that `takes` accepts.
 */
export function openDraft(options: DraftOptions, takes: (unsaved: DraftInput) => boolean = () => false) {
  const { id, isComment, owner } = options;
  const open = [...drafts].find((draft) => {
    if (draft.isComment !== isComment || draft.id !== id) return false;
    const unsaved = draft.queue.getUnsaved();
    return id !== null || (!draft.writer && unsaved !== undefined && takes(unsaved));
  });
  open?.queue.reopen();
  const kept = listKept(owner).find(
    ({ id: keptId, input }) =>
      isOfComment(input) === isComment && keptId === id && (id !== null || takes(input)),
  );
  return open ?? makeDraft(options, kept);
}

/** The unsaved drafts of this tab that aren't open in an editor. */
export function listKept(owner: string | null) {
  const open = [...drafts].map(({ key }) => key);
  const own = owner ? (listOwn(owner) as KeptDraft<DraftInput>[]) : [];
  return own.filter(({ key }) => !open.includes(key));
}

export const lookAfter = (draft: Draft) => void drafts.add(draft);

/** Forgets a draft that is closed and saved. */
export const letGo = (draft: Draft) => void drafts.delete(draft);

/** Stops saving a draft once its post or comment is published or deleted. */
export function endDraft(id: number, { isComment = false } = {}) {
  for (const draft of drafts) {
    if (draft.id === id && draft.isComment === isComment) void draft.queue.drop();
  }
}

/** Called when the network is back, to retry failed saves immediately. */
export function retryDrafts() {
  for (const { queue } of drafts) queue.retry();
}

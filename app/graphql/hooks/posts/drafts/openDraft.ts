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

/** After so long a silence, the member may have written on at another device. */
const SILENCE = 60_000;

type DraftServer = ReturnType<typeof useDraftServer>;

interface DraftOptions {
  /** Null before the first save. */
  id: number | null;
  isComment: boolean;
  /** As `ownerOf` names the member. */
  owner: string | null;
  server: DraftServer;
}

/** The screen on which a draft is being written. */
export interface DraftWriter {
  /** Hears what the server made of each save, and what was sent. */
  onSaved: (saved: SavedDraft, sent: DraftInput) => void;
  /**
   * Hears after a silence how the draft stands, with the names of the texts that were changed elsewhere, too, and of those
   * that were saved from here without a response.
   */
  onFound?: (now: SavedDraft, names: readonly string[], arrived: PostContent) => void;
}

export interface Draft {
  key: string;
  id: number | null;
  isComment: boolean;
  /** Another device has published it, so what is written here is kept on the device until the member publishes it. */
  isPublished?: boolean;
  writer?: DraftWriter;
  /**
   * Looks, after a silence of so many milliseconds, what has become of the draft elsewhere. Answers the changes that are
   * still to be saved; rejects with `NewerText` where they would take newer words away, or change a published post.
   */
  catchUp: (changes: DraftInput, silence?: number) => Promise<DraftInput>;
  queue: SaveQueue<DraftInput>;
}

/** What is being written on this page or still on its way. It outlives the screen that it was written on. */
const drafts = new Set<Draft>();

// The next member's session must not send what the last one wrote; it waits on the device for its own member.
onSessionChange(() => {
  for (const { queue } of drafts) void queue.hold();
  drafts.clear();
});

/** Goes on with what is on the device, or begins. */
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
      // The list of recipients is saved whole, so it must hold what another device did to it a moment ago.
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
        // The page may be gone before the answer is here.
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
 * Opens a post or comment for writing, with what of it the server hasn't got yet: another screen may have closed it a
 * moment ago, another page may have gone too soon. Something new goes on with the first such text that it `takes`.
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

/** What this page has to look after and nobody is writing at the moment. */
export function listKept(owner: string | null) {
  const open = [...drafts].map(({ key }) => key);
  const own = owner ? (listOwn(owner) as KeptDraft<DraftInput>[]) : [];
  return own.filter(({ key }) => !open.includes(key));
}

export const lookAfter = (draft: Draft) => void drafts.add(draft);

/** Nobody writes it any more, and it needs no looking after. */
export const letGo = (draft: Draft) => void drafts.delete(draft);

/** Once a post or comment is published or deleted, nothing more of its draft may be saved. */
export function endDraft(id: number, { isComment = false } = {}) {
  for (const draft of drafts) {
    if (draft.id === id && draft.isComment === isComment) void draft.queue.drop();
  }
}

/** The network is back, so nothing has to wait for its next try. */
export function retryDrafts() {
  for (const { queue } of drafts) queue.retry();
}

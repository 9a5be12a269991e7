import type { DraftInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import { isEqual, omit } from 'es-toolkit';
import { hasRoomOrFolderChanged } from './comparator/compareRoomAndFolder';
import type { EditorState, SavedPost } from './types';

/** The recipients of a private post: members by id, others by email address. */
interface Recipients {
  recipientUserIds?: readonly number[] | null;
  recipientEmails?: readonly string[] | null;
  changedRecipients?: EditorState['changedRecipients'];
}

type SavedRecipient = NonNullable<SavedPost['privatePostRecipients']>[number];

/** A recipient without an account has the email address as a name, and an id that no member has. */
export const isOutside = ({ email, displayName }: SavedRecipient) => Boolean(email) && email === displayName;

/**
 * Takes the room, folder and recipients from the newer record unless the member has changed them since the last save.
 */
export function rebaseDestination(state: EditorState, now: SavedPost): EditorState {
  const { roomId, folderId, isMoved } = state;
  const isStale = roomId && now.room && hasRoomOrFolderChanged({ state, saved: now });
  if (!isStale || isMoved) return rebaseRecipients(state, now);
  return { ...state, roomId: now.room?.id ?? null, folderId: folderId && (now.folder?.id ?? null) };
}

/**
 * Saving replaces the whole list of recipients. Recipients that the member has added or removed stay so; all others
 * follow the newer record, since another device may have changed them.
 */
export function rebaseRecipients<Edits extends Recipients>(edits: Edits, now: SavedPost): Edits {
  const { recipientUserIds, recipientEmails, changedRecipients = [] } = edits;
  const saved = now.privatePostRecipients;
  if (!saved || !(recipientUserIds || recipientEmails)) return edits;
  const edited = [...(recipientUserIds ?? []), ...(recipientEmails ?? [])];
  const known = [...edited, ...changedRecipients];
  const merged = [
    ...edited.filter(
      (recipient) =>
        changedRecipients.includes(recipient) || saved.some((person) => isSame(recipient, person)),
    ),
    ...saved
      // The server may add the author to the recipients.
      .filter((person) => person.id !== now.user?.id && !known.some((recipient) => isSame(recipient, person)))
      .map((person) => (isOutside(person) ? String(person.email) : person.id)),
  ];
  if (isEqual(merged, edited)) return edits;
  return {
    ...edits,
    recipientUserIds: merged.filter((recipient) => typeof recipient === 'number'),
    recipientEmails: merged.filter((recipient) => typeof recipient === 'string'),
  };
}

/** The server may have replaced an email address with the member who has it. */
const isSame = (recipient: number | string, { id, email }: SavedRecipient) =>
  typeof recipient === 'number'
    ? recipient === id
    : recipient.trim().toLowerCase() === email?.trim().toLowerCase();

/** Clears the change flags after a save, unless the member has changed the same values again since. */
export function settleDestination(state: EditorState, sent: DraftInput): EditorState {
  const isSettled =
    sent.kind === 'post'
      ? sent.roomId === state.roomId && sent.folderId === state.folderId
      : sent.kind === 'privatePost' &&
        isEqual(sent.recipientUserIds, state.recipientUserIds) &&
        isEqual(sent.recipientEmails, state.recipientEmails);
  return isSettled ? omit(state, ['isMoved', 'changedRecipients']) : state;
}

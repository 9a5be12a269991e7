import type { DraftInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import { isEqual, omit } from 'es-toolkit';
import { hasRoomOrFolderChanged } from './comparator/compareRoomAndFolder';
import type { EditorState, SavedPost } from './types';

/** Whom a private post goes to: members by id, others by e-mail address. */
interface Recipients {
  recipientUserIds?: readonly number[] | null;
  recipientEmails?: readonly string[] | null;
  changedRecipients?: EditorState['changedRecipients'];
}

type SavedRecipient = NonNullable<SavedPost['privatePostRecipients']>[number];

/** Somebody who is no member has the e-mail address for a name, and an id that nobody bears. */
export const isOutside = ({ email, displayName }: SavedRecipient) => Boolean(email) && email === displayName;

/** Room, folder and recipients that the member hasn't changed since the last save come from the newer record. */
export function rebaseDestination(state: EditorState, now: SavedPost): EditorState {
  const { roomId, folderId, isMoved } = state;
  const isStale = roomId && now.room && hasRoomOrFolderChanged({ state, saved: now });
  if (!isStale || isMoved) return rebaseRecipients(state, now);
  return { ...state, roomId: now.room?.id ?? null, folderId: folderId && (now.folder?.id ?? null) };
}

/**
 * The list of recipients is saved whole. So whom the member has added or removed stays so, and for everybody else the newer
 * record counts: it may lack somebody who was removed at another device.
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
      // The server may add the author by itself.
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

/** The server knows a member by an e-mail address, too. */
const isSame = (recipient: number | string, { id, email }: SavedRecipient) =>
  typeof recipient === 'number'
    ? recipient === id
    : recipient.trim().toLowerCase() === email?.trim().toLowerCase();

/** What the server has taken is no change any more, unless the member has changed it again meanwhile. */
export function settleDestination(state: EditorState, sent: DraftInput): EditorState {
  const isSettled =
    sent.kind === 'post'
      ? sent.roomId === state.roomId && sent.folderId === state.folderId
      : sent.kind === 'privatePost' &&
        isEqual(sent.recipientUserIds, state.recipientUserIds) &&
        isEqual(sent.recipientEmails, state.recipientEmails);
  return isSettled ? omit(state, ['isMoved', 'changedRecipients']) : state;
}

import type { Comparison } from './checkIfPostIsEdited';

/** The server returns recipients in its own order, replaces email addresses with members, and may add the author. */
export function havePrivatePostRecipientsChanged({ state, saved }: Comparison) {
  const { recipientUserIds, recipientEmails } = state;
  if ((!recipientUserIds && !recipientEmails) || !saved.privatePostRecipients) return false;
  const chosen = new Set([...(recipientUserIds ?? []), ...(recipientEmails ?? []).map(fold)]);
  const known = saved.privatePostRecipients.map(({ id, email }) => [id, fold(email ?? '')]);
  const isNew = [...chosen].some((recipient) => !known.some((names) => names.includes(recipient)));
  const isGone = known.some(
    ([id = '', email = '']) => !chosen.has(id) && !chosen.has(email) && id !== saved.user?.id,
  );
  return isNew || isGone;
}

const fold = (email: string) => email.trim().toLowerCase();

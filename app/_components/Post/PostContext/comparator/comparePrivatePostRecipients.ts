import type { SavedPost } from 'app/_components/Post/PostContext/types';
import type { Comparison } from './checkIfPostIsEdited';

/** The server returns recipients in its own order, replaces email addresses with members, and may add the author. */
export function havePrivatePostRecipientsChanged({ state, saved }: Comparison) {
  const { recipientUserIds, recipientEmails } = state;
  if ((!recipientUserIds && !recipientEmails) || !saved.privatePostRecipients) return false;
  const chosen = new Set([...(recipientUserIds ?? []), ...(recipientEmails ?? []).map(normalizeEmail)]);
  const known = saved.privatePostRecipients.map(({ id, email }) => [id, normalizeEmail(email)]);
  const isNew = [...chosen].some((recipient) => !known.some((names) => names.includes(recipient)));
  const isGone = known.some(
    ([id = '', email = '']) => !chosen.has(id) && !chosen.has(email) && id !== saved.user?.id,
  );
  return isNew || isGone;
}

export const normalizeEmail = (email?: string | null) => email?.trim().toLowerCase() ?? '';

type Recipient = NonNullable<SavedPost['privatePostRecipients']>[number];

/** A recipient without an account has the email address as a name, and an id that no member has. */
export const isOutside = ({ email, displayName }: Recipient) => Boolean(email) && email === displayName;

import { generateUnknownOption } from 'app/_components/AutoComplete/autoCompleteCallbacks';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchUserEntity } from 'app/graphql/hooks/search/utils';

/** Whom a saved or pre-filled private post goes to, as a picker shows them. */
export function getRecipients(post?: PreFilledPost | null): SearchEntity[] {
  return (post?.privatePostRecipients ?? []).map((recipient) =>
    // People who are only known by their address have it for a name, and an id that nobody bears.
    recipient.email && recipient.email === recipient.displayName
      ? generateUnknownOption(recipient.email)
      : getSearchUserEntity(recipient),
  );
}

export const looksLikeEmail = (text: string) => /^\S+@\S+$/.test(text.trim());

/** The chosen members and the typed addresses, as the server takes them. */
export function readRecipients(chosen: readonly SearchEntity[]) {
  return {
    recipientUserIds: chosen
      .filter(({ type }) => type === 'user')
      .map(({ typeSpecificProps }) => Number(typeSpecificProps.id)),
    recipientEmails: chosen.filter(({ type }) => type === 'unknown').map(({ label }) => label),
  };
}

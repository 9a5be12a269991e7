import { generateUnknownOption } from 'app/_components/AutoComplete/autoCompleteCallbacks';
import { isOutside } from 'app/_components/Post/PostContext/comparator/comparePrivatePostRecipients';
import type { EditorState, PreFilledPost } from 'app/_components/Post/PostContext/types';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchUserEntity } from 'app/graphql/hooks/search/utils';
import { uniqBy } from 'es-toolkit';

/** The recipients of a saved or pre-filled private post, for the picker. */
export function getRecipients(post?: PreFilledPost | null): SearchEntity[] {
  return (post?.privatePostRecipients ?? []).map((recipient) =>
    isOutside(recipient) ? generateUnknownOption(String(recipient.email)) : getSearchUserEntity(recipient),
  );
}

/** The edited recipients, for the picker. `known` contains those whose names are loaded. */
export function listRecipients(
  { recipientUserIds = [], recipientEmails = [] }: Pick<EditorState, 'recipientUserIds' | 'recipientEmails'>,
  known: readonly SearchEntity[],
) {
  const nameless = [
    ...recipientUserIds.map((id) => getSearchUserEntity({ id })),
    ...recipientEmails.map(generateUnknownOption),
  ];
  const isChosen = ({ type, label, typeSpecificProps }: SearchEntity) =>
    type === 'user'
      ? recipientUserIds.includes(Number(typeSpecificProps.id))
      : recipientEmails.includes(label);
  return uniqBy([...known, ...nameless], ({ id }) => id).filter(isChosen);
}

export const looksLikeEmail = (text: string) => /^\S+@\S+$/.test(text.trim());

/** The selected members and typed email addresses, as the server expects them. */
export function readRecipients(chosen: readonly SearchEntity[]) {
  return {
    recipientUserIds: chosen
      .filter(({ type }) => type === 'user')
      .map(({ typeSpecificProps }) => Number(typeSpecificProps.id)),
    recipientEmails: chosen.filter(({ type }) => type === 'unknown').map(({ label }) => label),
  };
}

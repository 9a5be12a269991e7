import type { Member } from '../members/tables';
import type { SavedSearch } from './tables';

/** A member as pickers offer them. */
export function userEntity({ id, display_name, avatar_src, alias }: Member) {
  return {
    id: `user-${id}`,
    type: 'user',
    label: display_name,
    typeSpecificProps: { id, displayName: display_name, avatarSrc: avatar_src, alias },
  };
}

export function savedSearchRecord({ id, name, search_value, subscribed, created }: SavedSearch) {
  const params = Object.fromEntries(new URLSearchParams(search_value));
  return {
    id,
    name,
    searchValue: search_value,
    params,
    subscribed: subscribed === 1,
    typeSpecificProps: params,
    createdTimestamp: created,
  };
}

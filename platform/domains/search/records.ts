import type { SearchEntityType } from '../../../__generated__/globalTypes';
import type { Platform } from '../../context';
import type { Form } from '../forms/tables';
import type { Member } from '../members/tables';
import type { SavedSearch } from './tables';

export function entity(
  type: SearchEntityType,
  key: number | string,
  label: string,
  typeSpecificProps: Record<string, unknown> = {},
) {
  return { id: `${type.toLowerCase()}-${key}`, type, label, typeSpecificProps };
}

/** A member as pickers offer them. */
export function userEntity({ id, display_name, avatar_src, alias }: Member) {
  return entity('user', id, display_name, { id, displayName: display_name, avatarSrc: avatar_src, alias });
}

/** The search page writes these into every query; they filter nothing. */
const NO_FILTERS = ['form_id_i', 'q', 'adv_sort_relevance'];

export function savedSearchRecord(
  { id, name, search_value, subscribed, created }: SavedSearch,
  { database }: Pick<Platform, 'database'>,
) {
  const params = Object.fromEntries(new URLSearchParams(search_value));
  const form = database.one<Pick<Form, 'name'>>('SELECT name FROM forms WHERE id = ?', params.form_id_i ?? 0);
  const filters = Object.entries(params).filter(([key]) => !NO_FILTERS.includes(key));
  return {
    id,
    name,
    searchValue: search_value,
    params,
    subscribed: subscribed === 1,
    typeSpecificProps: {
      ...(params.q && { keyword: params.q }),
      ...(form && { selectedForm: form.name }),
      ...Object.fromEntries(filters),
    },
    createdTimestamp: created,
  };
}

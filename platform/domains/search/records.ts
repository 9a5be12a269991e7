/*
 * Shapes database rows for clients: search entities in one common format, and saved searches with
 * their query string translated into readable labels and values. A saved search stores only ids
 * and parameter names, so forms, members and rooms are looked up whenever it is shown, and a
 * renamed room appears under its new name.
 */
import type { SearchEntityType } from '../../../__generated__/globalTypes';
import type { Platform } from '../../context';
import { fieldsOf, labelsOf } from '../forms/records';
import type { Form } from '../forms/tables';
import type { Member } from '../members/tables';
import type { SavedSearch } from './tables';

export function entity(
  type: SearchEntityType,
  key: number | string,
  label: string,
  typeSpecificProps: Record<string, unknown> = {},
) {
  // The prefix keeps ids of different types apart: member 5 becomes "user-5" and group 5
  // "group-5".
  return { id: `${type.toLowerCase()}-${key}`, type, label, typeSpecificProps };
}

/** A member as pickers show them. */
export function userEntity({ id, display_name, avatar_src, alias }: Member) {
  return entity('user', id, display_name, { id, displayName: display_name, avatarSrc: avatar_src, alias });
}

/**
 * Parameters that don't filter or have a place of their own. Those that begin with "txt_" only hold the labels of
 * another filter.
 */
const NO_FILTER = /^(form_id_i|q|adv_sort_relevance|txt_.*)$/;

const ADDITIONAL_FILTERS = new Map(
  Object.entries({
    cc: 'Mentions',
    days_back: 'Days back',
    folder: 'Folder',
    adv_highlight: 'Highlights',
    adv_has_file: 'File attachment',
    adv_has_image: 'Image attachment',
    adv_has_video: 'Video attachment',
    adv_members: 'Members',
    adv_loops: 'Rooms',
    adv_include_archived: 'Include archived posts',
    adv_start: 'Start date',
    adv_end: 'End date',
  }),
);

export function savedSearchRecord(
  { id, name, search_value, subscribed, created }: SavedSearch,
  { database }: Pick<Platform, 'database'>,
) {
  // If a parameter occurs more than once in the query string, only its last value remains.
  const params = Object.fromEntries(new URLSearchParams(search_value));
  const form = database.one<Pick<Form, 'id' | 'name'>>(
    'SELECT id, name FROM forms WHERE id = ?',
    params.form_id_i ?? 0,
  );
  const fields = new Map(fieldsOf(database, form?.id ?? 0).map((field) => [field.name, field]));

  /** Members and rooms are listed by id in the query string. */
  const namesOf = (table: 'members' | 'rooms', ids: string) => {
    const column = table === 'members' ? 'display_name' : 'name';
    // Ids without a row are left out. If no name remains, the original text is shown, so the
    // filter doesn't look empty. With members 3 and 8 named Ann and Bo, "3,8" becomes "Ann||Bo".
    const names = (ids.match(/\d+/g) ?? []).flatMap(
      (one) =>
        database.one<{ name: string }>(`SELECT ${column} AS name FROM ${table} WHERE id = ?`, one) ?? [],
    );
    return names.map((one) => one.name).join('||') || ids;
  };
  const shown = ([key, value]: [string, string]) => {
    const field = fields.get(key);
    const labels = field && labelsOf(field);
    // Fixed filters come first, then the form field's search label, its input label and finally
    // the bare parameter name. The `||` also skips labels that are empty strings.
    const label = ADDITIONAL_FILTERS.get(key) ?? (labels?.search || labels?.input || key);
    if (key === 'adv_loops') return [label, namesOf('rooms', value)];
    // Form fields that mention members store ids too, so they get the same translation as the
    // fixed member filters.
    const isMember = key === 'adv_members' || key === 'cc' || field?.search_rules === 'mention';
    return [label, isMember ? namesOf('members', value) : value];
  };
  const filters = Object.entries(params).filter(([key]) => !NO_FILTER.test(key));
  return {
    id,
    name,
    searchValue: search_value,
    params,
    subscribed: subscribed === 1,
    typeSpecificProps: {
      ...(params.q && { keyword: params.q }),
      ...(form && { selectedForm: form.name }),
      ...Object.fromEntries(filters.map(shown)),
    },
    createdTimestamp: created,
  };
}

import type { Context } from '../../context';
import { fold } from '../../words';
import { profileForm } from '../forms/records';
import type { Member } from '../members/tables';
import { fieldFilter } from '../search/fieldFilters';

/** What filter strings hold besides fields of the profile. */
const OWN_KEYS = ['completeness', 'debug', 'filter', 'priority', 'q', 'sort', 'type_of_member'];

/** Tells whether a member fits the name that was typed and the profile fields in a filter string. */
export function memberFilter({ database }: Context, searchValue = '', filterString = '') {
  const wanted = fold(searchValue.trim());
  const fields = [...new URLSearchParams(filterString)].filter(
    ([name, value]) => value && !OWN_KEYS.includes(name),
  );
  const fits = fieldFilter(database, profileForm(database).id, fields);
  return (member: Member) =>
    [member.display_name, member.alias].some((name) => fold(name).includes(wanted)) && fits(member.fields);
}

/** How a member is named in the lists of a dashboard. */
export function personRecord({ id, display_name, avatar_src, alias }: Member) {
  return { id, displayName: display_name, avatarSrc: avatar_src, alias };
}

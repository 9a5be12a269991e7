import { fold } from '../../words';
import { choiceText } from '../forms/choiceText';
import type { Member } from '../members/tables';
import { hasWords } from '../search/fieldFilters';

/** What filter strings hold besides fields of the profile. */
const OWN_KEYS = ['completeness', 'debug', 'filter', 'priority', 'q', 'sort', 'type_of_member'];

/** Tells whether a member fits the name that was typed and the profile fields in a filter string. */
export function memberFilter(searchValue = '', filterString = '') {
  const wanted = fold(searchValue.trim());
  const fields = [...new URLSearchParams(filterString)].filter(
    ([name, value]) => value && !OWN_KEYS.includes(name),
  );
  return (member: Member) => {
    const profile = JSON.parse(member.fields) as Record<string, { value?: unknown } | undefined>;
    return (
      [member.display_name, member.alias].some((name) => fold(name).includes(wanted)) &&
      fields.every(([name, typed]) => hasWords(textOf(profile[name]?.value), typed))
    );
  };
}

/** A choice is typed like any other text, so it needn't be complete. */
function textOf(value: unknown): string {
  return typeof value === 'object'
    ? Object.values(value ?? {})
        .map(textOf)
        .join(' ')
    : choiceText(value);
}

/** How a member is named in the lists of a dashboard. */
export function personRecord({ id, display_name, avatar_src, alias }: Member) {
  return { id, displayName: display_name, avatarSrc: avatar_src, alias };
}

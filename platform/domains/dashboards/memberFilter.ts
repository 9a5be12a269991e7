import { fold } from '../../words';
import { choiceText } from '../forms/choiceText';
import type { Member } from '../members/tables';
import { hasWords } from '../search/fieldFilters';

/** Keys of a filter string that aren't profile fields. */
const OWN_KEYS = ['completeness', 'debug', 'filter', 'priority', 'q', 'sort', 'type_of_member'];

/** Returns a predicate for members who match the typed name and the profile fields in the filter string. */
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

/** Choices are typed as free text, so a part of the choice matches as well. */
function textOf(value: unknown): string {
  return typeof value === 'object'
    ? Object.values(value ?? {})
        .map(textOf)
        .join(' ')
    : choiceText(value);
}

/** A member as the lists of a dashboard show them. */
export function personRecord({ id, display_name, avatar_src, alias }: Member) {
  return { id, displayName: display_name, avatarSrc: avatar_src, alias };
}

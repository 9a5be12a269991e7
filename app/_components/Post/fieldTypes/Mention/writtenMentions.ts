import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchUserEntity, getSearchUserGroupEntity } from 'app/graphql/hooks/search/utils';
import { readSavedMentions } from './savedMentions';

/** Members and groups selected on this page, so that a remounted field still knows their names. */
const picked = new Map<string, SearchEntity>();

/** Serializes the selection for the server: "users-5,groups-2". Text that matched nobody is kept as typed. */
export function writeMentions(entities: readonly SearchEntity[]) {
  const texts = entities.map((entity) => {
    const text = toText(entity);
    picked.set(text, entity);
    return text;
  });
  return texts.join(',');
}

function toText({ type, label, typeSpecificProps }: SearchEntity) {
  if (type === 'user') return `users-${typeSpecificProps.id}`;
  return type === 'group' ? `groups-${typeSpecificProps.id}` : label;
}

/** The field's current selection: the member's edits, or else the saved value. */
export function readSelection(editedValue: unknown, savedValue: unknown): SearchEntity[] {
  const saved = readSavedMentions(savedValue).flatMap((entry) => {
    if ('user_id' in entry && entry.user_id)
      return getSearchUserEntity({ id: entry.user_id, alias: entry.alias });
    if ('group_id' in entry && entry.group_id)
      return getSearchUserGroupEntity({ id: entry.group_id, name: entry.group_name });
    return [];
  });
  if (typeof editedValue !== 'string') return saved;
  const known = new Map([...saved.map((entity) => [toText(entity), entity] as const), ...picked]);
  return editedValue.split(',').flatMap((text) => known.get(text) ?? fromText(text));
}

/** The same for a list of members only, without their type: "5,7". */
export const writeMembers = (members: readonly SearchEntity[]) =>
  writeMentions(members).replaceAll('users-', '');

export const readMembers = (ids: readonly string[]) =>
  ids.flatMap((id) => picked.get(`users-${id}`) ?? getSearchUserEntity({ id }));

function fromText(text: string) {
  const [, kind, id = ''] = /^(users|groups)-(\d+)$/.exec(text) ?? [];
  if (kind === 'users') return getSearchUserEntity({ id });
  return kind === 'groups' ? getSearchUserGroupEntity({ id }) : [];
}

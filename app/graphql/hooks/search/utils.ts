/*
 * Builds picker entities from records at hand and converts them back into the form in which
 * settings store members and groups. Each entity's id is prefixed with its kind, so equal numbers
 * of different kinds don't collide in one list. The original id stays in `typeSpecificProps`, from
 * where readUsersAndGroups takes it.
 */
import { byEntry } from 'app/_helpers/mergeVersions';
import type { SearchEntity } from './searchEntity';

type Id = number | string;

interface User {
  id: Id;
  displayName?: string | null;
  avatarSrc?: string | null;
  alias?: string | null;
}

interface UserGroup {
  id: Id;
  name?: string | null;
}

/*
 * Creates entities from data that the client already has, such as saved mentions, so that a picker can show them with
 * search results.
 */

function entity(
  type: SearchEntity['type'],
  id: string,
  label: string,
  typeSpecificProps: SearchEntity['typeSpecificProps'],
): SearchEntity {
  return { __typename: 'SearchEntity', id, type, label, typeSpecificProps };
}

export function getSearchUserEntity({ id, displayName, avatarSrc, alias }: User) {
  const label = displayName || (alias ? `@${alias}` : `userId: ${id}`);
  return entity('user', `user-${id}`, label, { id, displayName, avatarSrc, alias: alias || 'User' });
}

export function getSearchUserGroupEntity({ id, name }: UserGroup) {
  const label = name || `Group: ${id}`;
  // The properties get the label rather than the given name, so a group without a name has "Group:
  // 7" in both places.
  return entity('group', `group-${id}`, label, { id, name: label });
}

export function getSearchRoomEntity({
  id,
  name,
  iconUrl,
}: {
  id: Id;
  name: string;
  iconUrl?: string | null;
}) {
  return entity('room', `room-${id}`, name, { id, name, iconUrl });
}

export function getSearchAltPostIdEntity({ altPostId }: { altPostId: Id }) {
  return entity('altPostId', `altpostid-${altPostId}`, String(altPostId), { altPostId });
}

export function getSearchDataEntity({ name, value }: { name: string; value: Id }) {
  // Identified by its value, so two records with the same value get the same id even if their
  // names differ.
  return entity('data', `data-${value}`, name, { name, value });
}

export function getSearchHashtagEntity({ tag }: { tag: string }) {
  return entity('hashtag', `hashtag-${tag}`, tag, {});
}

/** Returns null for a record that is neither a member nor a group. */
export function getSearchUserOrUserGroupEntity(record: (User | UserGroup) & { type: string }) {
  if (record.type === 'user') return getSearchUserEntity(record);
  if (record.type === 'group') return getSearchUserGroupEntity(record);
  return null;
}

/** Members and groups as settings store them. */
export interface UserOrGroup {
  type: 'group' | 'user';
  id: number | string;
}

/**
 * The type belongs to the key, because member 7 and group 7 are different entries: "user-7" and
 * "group-7".
 */
export const mergeUsersAndGroups = byEntry<UserOrGroup>({ getKey: ({ type, id }) => `${type}-${id}` });

export function toUsersAndGroups(stored: unknown) {
  const records = (stored ?? []) as UserOrGroup[];
  // Records of other types yield null and are dropped, so the result can be shorter than the
  // stored list. Null or undefined settings give an empty list.
  return records.map(getSearchUserOrUserGroupEntity).filter((entity) => entity !== null);
}

export function readUsersAndGroups(entities: readonly SearchEntity[]) {
  // Takes 7 from the properties, not "user-7" from the entity. The cast doesn't check the type, so
  // pass only members and groups.
  return entities.map(({ type, typeSpecificProps }) => ({ type, id: typeSpecificProps.id }) as UserOrGroup);
}

/** The server's search has no type for folders. */
export function getSearchFolderEntity(folder: { id: Id; name: string }) {
  return entity(null, `folder-${folder.id}`, folder.name, { ...folder });
}

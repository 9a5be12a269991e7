import type { SearchEntityType } from '__generated__/globalTypes';
import type { SearchQuery } from '__generated__/operations';

/** The option record of every picker: a member, group, room, hashtag and so on. */
export interface SearchEntity {
  __typename: 'SearchEntity';
  id: string;
  /** Null for entities that the server's search doesn't know. */
  type: SearchEntityType | null;
  label: string;
  /** Properties that depend on the type. */
  typeSpecificProps: Record<string, unknown>;
}

/** Converts the server's search results. */
export function readEntities(found: SearchQuery['search'] | undefined): SearchEntity[] {
  return (found ?? []).map((entity) => ({
    ...entity,
    typeSpecificProps: (entity.typeSpecificProps ?? {}) as SearchEntity['typeSpecificProps'],
  }));
}

import type { SearchEntityType } from '__generated__/globalTypes';
import type { SearchQuery } from '__generated__/operations';

/** What every picker offers and holds: a member, a group, a room, a hashtag … */
export interface SearchEntity {
  __typename: 'SearchEntity';
  id: string;
  /** Null for what no search finds. */
  type: SearchEntityType | null;
  label: string;
  /** The thing's own properties, by its type. */
  typeSpecificProps: Record<string, unknown>;
}

/** Reads what the server found. */
export function readEntities(found: SearchQuery['search'] | undefined): SearchEntity[] {
  return (found ?? []).map((entity) => ({
    ...entity,
    typeSpecificProps: (entity.typeSpecificProps ?? {}) as SearchEntity['typeSpecificProps'],
  }));
}

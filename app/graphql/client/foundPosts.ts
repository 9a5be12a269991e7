import type { ApolloCache } from '@apollo/client';

type Fields = Record<string, unknown>;
type FoundPost = Fields & { id: number; typeSpecificProps?: { listItemType?: string } | null };

/** The `__typename` of nested records, which plain JSON doesn't contain. */
const TYPES: Record<string, string> = {
  content: 'PostContent',
  room: 'Room',
  folder: 'Folder',
  user: 'User',
};

/**
 * Search results are plain JSON, which the cache doesn't normalize. Result rows show the cached post if there is one,
 * so the newer values of a search response are written to it here.
 */
export function updateFoundPosts(cache: ApolloCache, response: unknown) {
  const { getSearchResults } = (response ?? {}) as { getSearchResults?: { results?: FoundPost[] } | null };
  const posts = getSearchResults?.results?.filter(
    ({ typeSpecificProps }) => (typeSpecificProps?.listItemType ?? 'post') === 'post',
  );
  if (!posts?.length) return;
  const takeUp = (post: FoundPost) =>
    cache.modify<Fields>({
      id: cache.identify({ __typename: 'Post', id: post.id }),
      fields: (existing, { fieldName, toReference }) => {
        const value = post[fieldName];
        if (value === undefined) return existing;
        const part = value as Fields | null;
        // A search may return fewer of these properties than a list.
        if (fieldName === 'typeSpecificProps') return { ...(existing as Fields | null), ...part };
        const __typename = TYPES[fieldName];
        if (!__typename || !part) return value;
        // `plainValues` removes nulls from plain JSON, so a post without a cover has no such field.
        const cover = fieldName === 'content' ? { coverUrl: null } : undefined;
        return toReference({ ...cover, ...part, __typename }, true) ?? existing;
      },
    });
  cache.batch({ update: () => posts.forEach(takeUp) });
}

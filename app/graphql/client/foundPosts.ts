import type { ApolloCache } from '@apollo/client';

type Fields = Record<string, unknown>;
type FoundPost = Fields & { id: number; typeSpecificProps?: { listItemType?: string } | null };

/** The types that plain JSON doesn't tell. */
const TYPES: Record<string, string> = {
  content: 'PostContent',
  room: 'Room',
  folder: 'Folder',
  user: 'User',
};

/**
 * Search results are plain JSON, which follows nothing. Their rows follow the posts' own records where there are any, so
 * what an answer says of those is taken up there.
 */
export function takeUpFoundPosts(cache: ApolloCache, answer: unknown) {
  const { getSearchResults } = (answer ?? {}) as { getSearchResults?: { results?: FoundPost[] } | null };
  const posts = getSearchResults?.results?.filter(
    ({ typeSpecificProps }) => (typeSpecificProps?.listItemType ?? 'post') === 'post',
  );
  if (!posts?.length) return;
  const takeUp = (post: FoundPost) =>
    cache.modify<Fields>({
      id: cache.identify({ __typename: 'Post', id: post.id }),
      fields: (held, { fieldName, toReference }) => {
        const value = post[fieldName];
        if (value === undefined) return held;
        const part = value as Fields | null;
        // The search may know less of them than a list.
        if (fieldName === 'typeSpecificProps') return { ...(held as Fields | null), ...part };
        const __typename = TYPES[fieldName];
        if (!__typename || !part) return value;
        // Plain JSON loses its nulls, so the content of a post without a cover picture has no such field.
        const cover = fieldName === 'content' ? { coverUrl: null } : undefined;
        return toReference({ ...cover, ...part, __typename }, true) ?? held;
      },
    });
  cache.batch({ update: () => posts.forEach(takeUp) });
}

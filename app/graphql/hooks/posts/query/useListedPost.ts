import { useApolloClient } from '@apollo/client/react';
import type { GetPostQuery, PostListFieldsFragment } from '__generated__/operations';
import { POST_LIST_FIELDS } from 'app/graphql/hooks/posts/fragments/postListFields';
import { useMemo } from 'react';

type PostDetails = GetPostQuery['getPost'];

/** A post that may come from a list, which lacks most details. */
export type KnownPost = Partial<PostDetails> & PostListFieldsFragment;

/** The cached list item of a post, or null. */
export function useListedPost(postId: number | null): KnownPost | null {
  const { cache } = useApolloClient();
  return useMemo(() => {
    if (postId === null) return null;
    const id = cache.identify({ __typename: 'Post', id: postId });
    return cache.readFragment<KnownPost>({ id, fragment: POST_LIST_FIELDS, fragmentName: 'postListFields' });
  }, [cache, postId]);
}

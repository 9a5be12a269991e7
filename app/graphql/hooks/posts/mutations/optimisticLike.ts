/*
 * Predicts the like state of a post or comment from the cache, so that the screen can change
 * before the server responds.
 */
import { type ApolloCache, gql, type TypedDocumentNode } from '@apollo/client';
import type { CommentLikesFragment, PostLikesFragment } from '__generated__/operations';

export const POST_LIKES: TypedDocumentNode<PostLikesFragment> = gql`
  fragment postLikes on Post {
    totalLikes
    likedByMe
  }
`;

const COMMENT_LIKES: TypedDocumentNode<CommentLikesFragment> = gql`
  fragment commentLikes on PostComment {
    totalLikes
    likedByMe
  }
`;

/**
 * The keys double as the permitted type names and as the prefix of the cache id.
 */
const LIKES = { Post: POST_LIKES, PostComment: COMMENT_LIKES };

/** The optimistic response after a like (1) or its removal (-1). Counts from 0 if the post hasn't loaded yet. */
export function optimisticLike<Typename extends keyof typeof LIKES>(
  cache: ApolloCache,
  { __typename, id }: { __typename: Typename; id: number },
  change: 1 | -1,
) {
  // Reads by the normalized id, such as `Post:12`; the result is null if the fields aren't all
  // cached.
  const known = cache.readFragment<PostLikesFragment | CommentLikesFragment>({
    id: `${__typename}:${id}`,
    fragment: LIKES[__typename],
  });
  // With an unknown count, removing a like would give -1, so the total stops at 0.
  const totalLikes = Math.max(0, (known?.totalLikes ?? 0) + change);
  return { __typename, id, likedByMe: change > 0, totalLikes };
}

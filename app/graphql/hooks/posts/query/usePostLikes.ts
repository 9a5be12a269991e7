/*
 * Queries the members who like a post, with name and avatar, and returns an array even while
 * loading or after an error.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetPostLikesQuery, GetPostLikesQueryVariables } from '__generated__/operations';
import { UNCACHED } from 'app/graphql/client/uncached';

export const GET_POST_LIKES: TypedDocumentNode<GetPostLikesQuery, GetPostLikesQueryVariables> = gql`
  query GetPostLikes($postId: Int!) {
    getPostLikes(postId: $postId) {
      id
      displayName
      avatarSrc
    }
  }
`;

/**
 * A constant keeps the fallback's identity stable between renders, which a new `[]` would not.
 */
const NOBODY: never[] = [];

export function usePostLikes({ id }: { id: number }) {
  const { loading, error, data } = useQuery(GET_POST_LIKES, { variables: { postId: id }, ...UNCACHED });
  return { loading, error, data: data?.getPostLikes ?? NOBODY };
}

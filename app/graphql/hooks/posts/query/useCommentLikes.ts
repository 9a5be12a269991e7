/*
 * Loads the members who like a comment, with the fields needed to show them. The query runs on
 * render with the shared `UNCACHED` options.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetCommentLikesQuery, GetCommentLikesQueryVariables } from '__generated__/operations';
import { UNCACHED } from 'app/graphql/client/uncached';

export const GET_COMMENT_LIKES: TypedDocumentNode<GetCommentLikesQuery, GetCommentLikesQueryVariables> = gql`
  query GetCommentLikes($commentId: Int!) {
    getCommentLikes(commentId: $commentId) {
      id
      displayName
      avatarSrc
    }
  }
`;

/**
 * One shared array keeps the same identity between renders, so effects that depend on `data` don't
 * run again while it is missing.
 */
const NOBODY: never[] = [];

export function useCommentLikes({ id }: { id: number }) {
  const { loading, error, data } = useQuery(GET_COMMENT_LIKES, {
    variables: { commentId: id },
    ...UNCACHED,
  });
  return { loading, error, data: data?.getCommentLikes ?? NOBODY };
}

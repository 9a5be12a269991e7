/*
 * Queries who has viewed one comment, with the same fields per view as the post's list in
 * `usePostViews`. The total isn't part of it and comes from `GET_COMMENT_VIEWS_COUNT`.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetCommentReadsQuery, GetCommentReadsQueryVariables } from '__generated__/operations';
import { UNCACHED } from 'app/graphql/client/uncached';
import { VIEW_LIST } from './usePostViews';

/**
 * `VIEW_LIST` is a plain string, so `gql` inserts it as text.
 */
export const GET_COMMENT_VIEWS: TypedDocumentNode<GetCommentReadsQuery, GetCommentReadsQueryVariables> = gql`
  query GetCommentReads($commentId: Int!) {
    getCommentViews(commentId: $commentId) {
      ${VIEW_LIST}
    }
  }
`;

/** The members who have opened the post since the comment was written. */
export function useCommentViews({ commentId }: { commentId: number }) {
  const { loading, error, data } = useQuery(GET_COMMENT_VIEWS, { variables: { commentId }, ...UNCACHED });
  return { loading, error, data: data?.getCommentViews };
}

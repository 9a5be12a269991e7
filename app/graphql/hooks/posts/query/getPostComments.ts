/*
 * Defines the query for a post's comments, which arrive as a flat list with replies among them.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetPostCommentsQuery, GetPostCommentsQueryVariables } from '__generated__/operations';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';

export const GET_POST_COMMENTS: TypedDocumentNode<GetPostCommentsQuery, GetPostCommentsQueryVariables> = gql`
  ${COMMENT_DETAILS_FIELDS}
  query GetPostComments($postId: Int!) {
    getPostComments(postId: $postId) {
      ...commentDetailsFields
    }
  }
`;

/**
 * Derived from the query result, so it follows changes to the selected fields.
 */
export type PostComment = GetPostCommentsQuery['getPostComments'][number];

/*
 * Defines the query for one post with the shared detail fields. Hooks use it to read the cached
 * post by `postId`.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetPostQuery, GetPostQueryVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const GET_POST: TypedDocumentNode<GetPostQuery, GetPostQueryVariables> = gql`
  ${POST_DETAILS_FIELDS}
  query GetPost($postId: Int!) {
    getPost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/*
 * Queries who has opened a post. It also defines the fields of a view that the comment's query
 * shares, so that both lists have entries of the same shape.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetPostViewsQuery, GetPostViewsQueryVariables } from '__generated__/operations';
import { UNCACHED } from 'app/graphql/client/uncached';

/**
 * A string rather than a fragment, to be inserted into a selection that has a `views` field. A
 * change here affects `GET_COMMENT_VIEWS`, too.
 */
export const VIEW_LIST = `
  views {
    user {
      id
      displayName
    }
    sinceEdit
  }
`;

export const GET_POST_VIEWS: TypedDocumentNode<GetPostViewsQuery, GetPostViewsQueryVariables> = gql`
  query GetPostViews($postId: Int!) {
    getPostViews(postId: $postId) {
      ${VIEW_LIST}
    }
  }
`;

/** The members who have opened the post, the latest first. */
export function usePostViews({ postId }: { postId: number }) {
  const { loading, error, data } = useQuery(GET_POST_VIEWS, { variables: { postId }, ...UNCACHED });
  return { loading, error, data: data?.getPostViews };
}

import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetCommentReadsCountQuery,
  GetCommentReadsCountQueryVariables,
  GetPostViewTimesQuery,
  GetPostViewTimesQueryVariables,
} from '__generated__/operations';
import { useSharedQuery } from 'app/graphql/client/useSharedQuery';
import { usePostViewsCount } from './usePostViewsCount';

/** With more views than this, counting would require the post's whole list. */
const SHOW_COUNT_THRESHOLD = 100;

const GET_POST_VIEW_TIMES: TypedDocumentNode<GetPostViewTimesQuery, GetPostViewTimesQueryVariables> = gql`
  query GetPostViewTimes($postId: Int!) {
    getPostViews(postId: $postId) {
      views {
        timestamp
      }
    }
  }
`;

export const GET_COMMENT_VIEWS_COUNT: TypedDocumentNode<
  GetCommentReadsCountQuery,
  GetCommentReadsCountQueryVariables
> = gql`
  query GetCommentReadsCount($commentId: Int!) {
    getCommentViews(commentId: $commentId) {
      total
    }
  }
`;

interface Options {
  commentId: number;
  postId: number;
  createdTimestamp: number;
}

/**
 * The number of members who have seen the comment, without a request for each comment. Uses the comment's own count
 * if its menu was opened, otherwise counts the post's views since the comment. Returns '' if the number is unknown.
 */
export function useCommentViewsCount({ commentId, postId, createdTimestamp }: Options) {
  const { data: own } = useQuery(GET_COMMENT_VIEWS_COUNT, {
    variables: { commentId },
    fetchPolicy: 'cache-only',
  });
  const { loading, error, data: total } = usePostViewsCount({ postId });
  const { error: timesError, data: times } = useSharedQuery(GET_POST_VIEW_TIMES, {
    variables: { postId },
    fetchPolicy: 'cache-and-network',
    skip: !total || total > SHOW_COUNT_THRESHOLD,
  });
  const count = (): number | '' => {
    if (own) return own.getCommentViews?.total ?? '';
    if (total === '' || total > SHOW_COUNT_THRESHOLD) return '';
    if (!times) return timesError ? '' : 0;
    return (times.getPostViews?.views ?? []).filter(({ timestamp }) => timestamp > createdTimestamp).length;
  };
  return { loading, error: error ?? timesError, data: count() };
}

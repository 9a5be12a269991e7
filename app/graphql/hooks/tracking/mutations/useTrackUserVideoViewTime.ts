import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  TrackUserVideoViewTimeMutation,
  TrackUserVideoViewTimeMutationVariables,
} from '__generated__/operations';
import { RETRY_UNTIL_SUCCESS } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';

export const TRACK_USER_VIDEO_VIEW_TIME: TypedDocumentNode<
  TrackUserVideoViewTimeMutation,
  TrackUserVideoViewTimeMutationVariables
> = gql`
  mutation TrackUserVideoViewTime($input: TrackUserVideoViewTimeInput!) {
    trackUserVideoViewTime(input: $input)
  }
`;

/**
 * Reports how far the member has watched a video. Errors are ignored, since the next report includes the time. Only
 * the last one, which has no seconds, is retried.
 */
export function useTrackUserVideoViewTime({ atomId }: { atomId: number }) {
  const [mutate] = useMutation(TRACK_USER_VIDEO_VIEW_TIME);
  const trackUserVideoViewTime = useCallback(
    (secondsWatched?: number) => {
      void mutate({
        variables: { input: { atomId, ...(secondsWatched && { secondsWatched }) } },
        context: secondsWatched === undefined ? RETRY_UNTIL_SUCCESS : undefined,
      });
    },
    [atomId, mutate],
  );
  return { trackUserVideoViewTime };
}

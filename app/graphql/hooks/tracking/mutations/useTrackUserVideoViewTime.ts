import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  TrackUserVideoViewTimeMutation,
  TrackUserVideoViewTimeMutationVariables,
} from '__generated__/operations';
import { UNTIL_ANSWERED } from 'app/graphql/client/lostAnswers';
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
 * Reports how far the member has come in a video. A lost report doesn't matter, since the next one says more; only that of
 * the end, which has no seconds, has to arrive.
 */
export function useTrackUserVideoViewTime({ atomId }: { atomId: number }) {
  const [mutate] = useMutation(TRACK_USER_VIDEO_VIEW_TIME);
  const trackUserVideoViewTime = useCallback(
    (secondsWatched?: number) => {
      void mutate({
        variables: { input: { atomId, ...(secondsWatched && { secondsWatched }) } },
        context: secondsWatched === undefined ? UNTIL_ANSWERED : undefined,
      });
    },
    [atomId, mutate],
  );
  return { trackUserVideoViewTime };
}
